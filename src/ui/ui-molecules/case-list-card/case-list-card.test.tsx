import { fireEvent, render, screen } from '@testing-library/react-native';
import { CaseLabel } from '@/api-client/enums';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { installLinks, links } from '@/platform/links/links';
import { CaseListCard } from './case-list-card';

const home = CaseFactory.build({ label: CaseLabel.NewOnKalvora }, { transient: { withOpenHouse: true } });

it('opens the home, saves it and leads to the loan, each by its own press', () => {
  const presses: unknown[] = [];
  render(
    <CaseListCard
      caseEntity={home}
      scope="on_market"
      onPress={(id) => presses.push(['open', id])}
      onToggleFavorite={(id) => presses.push(['save', id])}
      onCalcMortgage={() => presses.push('loan')}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Gem Åbrinken 12, 2. th., 6999 Blåbæk' }));
  fireEvent.press(screen.getByRole('button', { name: 'Beregn boliglån' }));
  fireEvent.press(screen.getByText('1.000.000 kr.'));
  expect(presses).toEqual([['save', home.caseID], 'loan', ['open', home.caseID]]);
});

it('tells screen readers all that the card shows, and offers what the buttons inside it do', () => {
  const onToggleFavorite = jest.fn();
  render(
    <CaseListCard caseEntity={home} isFavorite onPress={jest.fn()} onToggleFavorite={onToggleFavorite} />,
  );
  const card = screen.getByRole('link', {
    name: /Åbrinken 12.*1\.000\.000 kr\., Ejerlejlighed, 142 m².*, Nyhed, Åbent hus m\. tilmelding$/,
  });
  const [action, ...others] = card.props.accessibilityActions;
  expect(action.label).toBe('Fjern Åbrinken 12, 2. th., 6999 Blåbæk fra gemte');
  expect(others).toEqual([]);
  fireEvent(card, 'accessibilityAction', { nativeEvent: { actionName: action.name } });
  expect(onToggleFavorite).toHaveBeenCalledWith(home.caseID);
});

it('leads from an open house to its sign-up by way of the portal', () => {
  const openURL = jest.fn(async () => {});
  installLinks({ ...links, openURL });
  render(<CaseListCard caseEntity={home} />);
  fireEvent.press(screen.getByText('Åbent hus m. tilmelding'));
  expect(openURL).toHaveBeenCalledWith(expect.stringContaining(`/viderestillingaabenthus/${home.caseID}`));
});
