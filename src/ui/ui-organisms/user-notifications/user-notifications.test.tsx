import { fireEvent, render, screen } from '@testing-library/react-native';
import type { UserNotification } from '@/api-client/records/notification';
import { UserNotifications } from './user-notifications';

const address = (addressID: string, name: string) => ({ addressID, road: { name } });
const day = {
  date: '2030-01-01',
  savedSearches: [{ savedSearchID: 's', savedSearchName: 'Fyn', newNotificationsAmount: 100, newCases: 100 }],
  favoriteAddresses: [
    { newNotificationsAmount: 1, events: [{ notificationID: '0', type: 'off_market' }] },
    {
      caseID: 'c',
      address: address('a', 'Skolevej'),
      newNotificationsAmount: 1,
      events: [
        { notificationID: '1', type: 'off_market' },
        { notificationID: '2', type: 'on_market', priceCash: 1 },
      ],
    },
    {
      caseID: 'c',
      address: address('b', 'Parkvej'),
      newNotificationsAmount: 0,
      events: [
        { notificationID: '3', type: 'off_market' },
        { notificationID: '4', type: 'registered', registeredPrice: 1 },
      ],
    },
  ],
} as unknown as UserNotification;

it('tells what is behind a row, and leaves out a home that has no address', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const onPressSearch = jest.fn();
  const onPressAddress = jest.fn();
  render(
    <UserNotifications
      label="I dag"
      notificationItems={day}
      onPressSearch={onPressSearch}
      onPressAddress={onPressAddress}
    />,
  );
  expect(screen.getByText('99+')).toBeOnTheScreen();
  for (const row of screen.getAllByRole('button')) fireEvent.press(row);
  expect(onPressSearch.mock.calls).toEqual([['s']]);
  expect(onPressAddress.mock.calls).toEqual([
    [{ caseID: 'c', addressID: 'a', notificationIDs: ['1', '2'] }],
    [{ caseID: undefined, addressID: 'b', notificationIDs: ['3', '4'] }],
  ]);
});
