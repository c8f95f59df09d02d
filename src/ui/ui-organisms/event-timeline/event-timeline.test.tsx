import { fireEvent, render, screen } from '@testing-library/react-native';
import type { AddressTimelineEvent as ReceivedEvent } from '@/api-client/records/address-timeline';
import { createAddressTimeline } from '@/domain/domain-address-timeline/create-address-timeline';
import { DOUBLE_TAP_MS } from '@/ui/ui-atoms/press-area/double-tap';
import { EventTimeline } from './event-timeline';

const EVENTS: ReceivedEvent[] = [
  { at: '2024-08-20T10:00:00Z', type: 'price_change', price: 2_495_000, aux: { difference: -100_000 } },
  { at: '2024-05-02T10:00:00Z', type: 'open', price: 0 },
  { at: '2011-02-14T10:00:00Z', type: 'sold', price: 1_200_000, aux: { type: 'normal' } },
  { at: '1998-06-15T12:00:00Z', type: 'renovated' },
  { at: '1962-06-15T12:00:00Z', type: 'built' },
];

it('tells the latest events, and all of them on request', () => {
  render(<EventTimeline addressTimelineEvents={createAddressTimeline(EVENTS)} />);
  const labels = () => screen.queryAllByText(/^(Prisfald|På markedet|Fri handel|Ombygningsår|Byggeår)$/);
  expect(labels()).toHaveLength(3);
  fireEvent.press(screen.getByRole('button', { name: 'Se flere informationer' }));
  expect(labels()).toHaveLength(5);
  // Of building works only the year is known.
  for (const text of ['2024 aug.', '2011 feb.', '1998', '1962', '2.495.000 kr.', '1.200.000 kr.']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.getAllByText(/ kr\.$/)).toHaveLength(2);
  // Sooner, it would be the second half of a double tap.
  fireEvent.press(screen.getByRole('button', { name: 'Se færre informationer' }), {
    timeStamp: performance.now() + DOUBLE_TAP_MS,
  });
  expect(labels()).toHaveLength(3);
});

it('tells two sales of one day apart', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const sale = { at: '2021-09-17T00:00:00Z', type: 'sold' } as const;
  const events = [
    { ...sale, aux: { type: 'normal' } },
    { ...sale, aux: { type: 'auction' } },
  ] satisfies ReceivedEvent[];
  render(<EventTimeline addressTimelineEvents={createAddressTimeline(events)} />);
  expect(screen.getAllByText('2021 sep.')).toHaveLength(2);
  expect(log).not.toHaveBeenCalled();
});

it('has nothing to unfold with three events', () => {
  render(<EventTimeline addressTimelineEvents={createAddressTimeline(EVENTS.slice(0, 3))} />);
  expect(screen.queryByRole('button')).toBeNull();
});
