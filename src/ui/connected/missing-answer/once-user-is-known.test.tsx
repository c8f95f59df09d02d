import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { UserStatus } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import { usersService } from '@/data-access/user/users-service';
import { setProp } from '@/state/entity-store';
import { OnceUserIsKnown } from './once-user-is-known';

it('does not ask once more who somebody is that is known', () => {
  const ask = jest.spyOn(usersService, 'fetchUser');
  userStore.update(setProp('status', UserStatus.Anonymous));
  render(
    <OnceUserIsKnown>
      <Text>Log ind</Text>
    </OnceUserIsKnown>,
  );
  expect(screen.getByText('Log ind')).toBeOnTheScreen();
  expect(ask).not.toHaveBeenCalled();
});
