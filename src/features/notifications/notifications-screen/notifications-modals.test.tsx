import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { notificationsService } from '../mobile-notifications/notifications-service';
import { NotificationsModals } from './notifications-modals';

it('marks all news as read once people have said so', () => {
  const markAll = jest.spyOn(notificationsService, 'viewAllNotifications').mockReturnValue();
  render(
    <SheetHost>
      <NotificationsModals />
    </SheetHost>,
  );
  act(() => notificationsService.toggleRemoveAllNotificationsModal(true));
  expect(markAll).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Ja, fjern alle notifikationer' }));
  expect(markAll).toHaveBeenCalled();
});
