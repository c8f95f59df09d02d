import { fireEvent, render, screen } from '@testing-library/react-native';
import type { CasePreview } from '@/api-client/records/case-preview';
import { CasePreviewListCard } from './case-preview-list-card';

const preview = {
  previewID: 'p1',
  title: 'Villa med udsigt',
  price: 2_495_000,
  livingArea: 120,
  numberOfRooms: 1,
  address: { type: 'villa', zip: { zipCode: 5000, name: 'Odense C' } },
} as CasePreview;

it.each([
  ['all that is known', preview, ['2.495.000 kr.', '5000 Odense C', 'Villa · 120 m² · 1 værelser']],
  ['no area of 0', { ...preview, livingArea: 0 }, ['Villa · 1 værelser']],
  ['what is left of a poor record', { previewID: 'p2' } as CasePreview, ['- kr.']],
])('tells %s', (_case, casePreview, texts) => {
  render(<CasePreviewListCard casePreview={casePreview} />);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});

it('saves the home by its heart without opening it', () => {
  const [onPress, onToggleFavorite] = [jest.fn(), jest.fn()];
  render(<CasePreviewListCard casePreview={preview} onPress={onPress} onToggleFavorite={onToggleFavorite} />);
  fireEvent.press(screen.getByRole('button', { name: 'Gem Villa med udsigt, 5000 Odense C' }));
  expect(onToggleFavorite).toHaveBeenCalledWith('p1');
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('link'));
  expect(onPress).toHaveBeenCalledWith('p1');
});
