import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { installAlert } from '@/platform/alert/alert';
import { installLinks, links } from '@/platform/links/links';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { ForceUpdateModal } from './force-update-modal';

it('offers a way back only from a suggestion', () => {
  const calls: unknown[] = [];
  const props = {
    toggleSuggestedUpdate: (isSuggested: boolean) => void calls.push(isSuggested),
    navigation: { goBack: () => void calls.push('back') },
  };
  const { rerender } = render(
    <SheetHost>
      <ForceUpdateModal requiresUpdate suggestedUpdate {...props} />
    </SheetHost>,
  );
  expect(screen.getByText('Opdater din app for at bruge denne funktionalitet')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Tag mig tilbage'));
  expect(calls).toEqual([false, 'back']);

  rerender(
    <SheetHost>
      <ForceUpdateModal requiresUpdate suggestedUpdate={false} {...props} />
    </SheetHost>,
  );
  expect(screen.getByText('Opdater din app')).toBeOnTheScreen();
  expect(screen.queryByText('Tag mig tilbage')).toBeNull();
});

it('tells people to update by themselves when the store does not open', async () => {
  const showAlert = jest.fn();
  installAlert(showAlert);
  installLinks({ ...links, openURL: () => Promise.reject(new Error('no store')) });
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <SheetHost>
      <ForceUpdateModal requiresUpdate suggestedUpdate={false} />
    </SheetHost>,
  );
  fireEvent.press(screen.getByText('Opdater'));
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  expect(screen.getByText('Opdater din app')).toBeOnTheScreen();
});
