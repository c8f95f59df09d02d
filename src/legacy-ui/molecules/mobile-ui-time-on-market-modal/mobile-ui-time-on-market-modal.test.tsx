/*
 * Renders the modal inside a `SheetHost`, once with two realtors and once with no data, and reads
 * the day counts back from the drawn text.
 */
import { render, screen } from '@testing-library/react-native';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import {
  MobileUiTimeOnMarketModal,
  type MobileUiTimeOnMarketModalProps,
} from './mobile-ui-time-on-market-modal';

const realtors = [
  { realtorName: 'Hus & Have', days: 57 },
  { realtorName: 'Boligtorvet', days: 142 },
];

it.each<[string, MobileUiTimeOnMarketModalProps['caseTimeOnMarket'], string[]]>([
  ['each realtor and all of them', { total: { days: 199, realtors } }, ['57', '142', '199']],
  ['no days where none are known', undefined, []],
])('shows %s', (_, caseTimeOnMarket, days) => {
  render(
    <SheetHost>
      <MobileUiTimeOnMarketModal isVisible caseTimeOnMarket={caseTimeOnMarket} onClose={() => {}} />
    </SheetHost>,
  );
  // Once as the heading and once in the total row. The footnote quotes the words too, but a string
  // matches only a whole text.
  expect(screen.getAllByText('Til salg i alt')).toHaveLength(2);
  expect(screen.queryAllByText(/^\d+$/).map(({ props }) => String(props.children))).toEqual(days);
});
