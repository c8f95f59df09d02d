import { firstValueFrom } from 'rxjs';
import { userStore } from '@/data-access/user/user-store';
import { setProp } from '@/state/entity-store';
import { favoritesScreenService } from './favorites-screen-service';

it('asks for the consents that a user has not given, and nobody who has left', async () => {
  const { showAddressesConsentAlert$, showSearchesConsentAlert$ } = favoritesScreenService;
  const isAsked = () =>
    Promise.all([firstValueFrom(showAddressesConsentAlert$), firstValueFrom(showSearchesConsentAlert$)]);
  userStore.update(setProp('consent', { favorites: false, searches: true }));
  expect(await isAsked()).toEqual([true, false]);
  userStore.update(setProp('consent', undefined));
  expect(await isAsked()).toEqual([false, false]);
});
