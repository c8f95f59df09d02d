import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PromotionContent } from '@/data-access/promotions/parse-promotion-content';
import { Promotion } from './promotion';

const content = {
  headlineText: 'Skal I flytte?',
  contentText: 'Få tre tilbud.',
  ctaText: 'Få tilbud',
  imageUrl: 'https://partner.example/bil.png',
};

it.each<[PromotionContent['layout'], boolean, boolean]>([
  ['text', true, false],
  ['text_image_above', true, true],
  ['text_image_left', true, true],
  ['text_image_right', false, true],
])('lays out "%s", with its body text: %s, with its picture: %s', (layout, hasBody, hasPicture) => {
  const onPress = jest.fn();
  render(<Promotion layout={layout} {...content} onPress={onPress} />);
  expect(screen.queryByText(/Få tre tilbud\./) !== null).toBe(hasBody);
  expect(JSON.stringify(screen.toJSON()).includes(content.imageUrl)).toBe(hasPicture);
  fireEvent.press(screen.getByRole('link', { name: /Få tilbud/ }));
  expect(onPress).toHaveBeenCalled();
});

it.each([
  ['where they are switched off', false, {}],
  ['of the layout', true, { backgroundColor: '#123456', borderColor: '#654321' }],
  ['of the app, where the layout has none', true, undefined],
])('draws its box with the colours %s', (_case, isOn, colours) => {
  const own = colours ? { backgroundColor: '#123456', borderColor: '#654321' } : {};
  render(
    <Promotion layout="text" {...content} {...own} background={isOn} border={isOn} onPress={jest.fn()} />,
  );
  const drawn = JSON.stringify(screen.toJSON());
  const expected = { ...(isOn && { backgroundColor: '#F7F7F7', borderColor: '#E0E0E0' }), ...colours };
  expect(drawn.includes('"borderWidth":1')).toBe(isOn);
  for (const [name, colour] of Object.entries(expected)) expect(drawn).toContain(`"${name}":"${colour}"`);
  expect(drawn.includes('#123456')).toBe(isOn && colours !== undefined);
});
