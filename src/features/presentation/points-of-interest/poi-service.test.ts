// Before the services, which listen to the identity service from the moment they are made.
import '../../../../sample-backend/accounts-for-tests';

import { firstValueFrom, of } from 'rxjs';
import { pointsOfInterestStore } from '@/data-access/points-of-interest/points-of-interest-store';
import { searchService } from '@/data-access/search/search-service';
import type { User } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import { usersService } from '@/data-access/user/users-service';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { toastsStore } from '@/foundation/mobile-toasts/toasts-store';
import { addEntities, reset, setProp } from '@/state/entity-store';
import { openAccountsOf } from '../../../../sample-backend/accounts-for-tests';
import { settled } from '../../../../sample-backend/settled-for-tests';
import { startForTests } from '../../../../sample-backend/start-for-tests';
import { poiQuery } from './poi-query';
import { poiService } from './poi-service';
import { poiStore } from './poi-store';

let backend: Awaited<ReturnType<typeof startForTests>>;
let home: AddressModel;
let other: AddressModel;

beforeAll(async () => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  backend = await startForTests();
  const { cases } = await firstValueFrom(searchService.searchListCases({ perPage: 2 }));
  [home, other] = cases.map(({ address, coordinates }) => {
    if (!address) throw new Error('A sample home lacks its address');
    return createAddress({ ...address, coordinates: address.coordinates ?? coordinates });
  }) as [AddressModel, AddressModel];
});
afterAll(() => backend.close());
beforeEach(async () => {
  await backend.reset();
  poiStore.update(reset());
  pointsOfInterestStore.update(reset());
  toastsStore.update(reset());
});

it('finds an address, adds it as a place and tells how long it takes to get there', async () => {
  poiService.setAddress(home);
  poiService.setModalOpen(true);
  poiService.setQuery('S');
  await settled();
  expect(await asked()).toEqual([]);
  poiService.setQuery('Skolevej');
  await settled();
  const [found] = poiStore.value.editModal.search.suggestions?.addresses ?? [];
  poiService.setAddressSlug(found?.addressID ?? '');
  await settled();
  poiService.addPointOfInterest('Ida | Bo|');
  await settled();

  const [place] = places();
  expect(place?.name).toMatch(/^Ida {2}Bo\|Skolevej .*\d{4} /);
  expect(toasts()).toEqual(['Adresse er gemt']);
  expect(await times(home)).toHaveProperty(place?.userPointOfInterestID ?? '');

  poiService.setQuery('S');
  await settled();
  // Otherwise the same text, typed again, would be said to find nothing until its answer comes.
  const { suggestions, lastSearched } = poiStore.value.editModal.search;
  expect([suggestions, lastSearched]).toEqual([undefined, undefined]);
});

it('searches again for the same text after a failure', async () => {
  await backend.disturb({ path: '/search/*', status: 500, times: 1 });
  // Phones put a space behind a word that people take from their keyboard.
  poiService.setQuery('Skolevej ');
  await settled();
  expect(poiStore.value.editModal.search.lastSearched).toEqual({ text: 'Skolevej ', hasFailed: true });
  poiService.searchAgain();
  await settled();
  const { lastSearched, suggestions } = poiStore.value.editModal.search;
  expect((await backend.requests()).at(-1)?.query).toEqual({ text: 'Skolevej' });
  expect(lastSearched?.hasFailed).toBe(false);
  expect(suggestions?.addresses?.length).toBeGreaterThan(0);
});

it('says when a place could not be kept, and takes the next one', async () => {
  poiService.addPointOfInterest('Arbejde');
  await settled();
  expect([toasts(), places()]).toEqual([['Fejl'], []]);
  poiService.setAddressSlug(home.addressID);
  await settled();
  poiService.addPointOfInterest('Arbejde');
  await settled();
  expect(places()).toHaveLength(1);

  poiService.deletePointOfInterest(places()[0]?.userPointOfInterestID ?? '');
  await settled();
  expect([toasts()[0], places()]).toEqual(['Adresse er slettet', []]);
});

it('says when a picked address did not come, and lets it be picked again', async () => {
  await backend.disturb({ path: '/addresses/*', status: 500, times: 1 });
  poiService.setAddressSlug(home.addressID);
  await settled();
  expect(toasts()).toEqual(['Fejl']);
  poiService.setAddressSlug(home.addressID);
  await settled();
  expect(poiStore.value.editModal.search.selectedAddress).toMatchObject({ addressID: home.addressID });
});

it('adds a picked address that is still on its way when the dialog closes', async () => {
  poiService.setModalOpen(true);
  poiService.setAddressSlug(home.addressID);
  poiService.addPointOfInterest('Arbejde');
  poiService.setModalOpen(false);
  expect(poiStore.value.isAdding).toBe(true);
  await settled();
  expect(poiStore.value.isAdding).toBe(false);
  expect([toasts(), places()]).toEqual([
    ['Adresse er gemt'],
    [expect.objectContaining({ name: expect.stringMatching(/^Arbejde\|/) })],
  ]);
});

it('begins with the place that could not be kept the last time', async () => {
  await backend.disturb({ path: '/addresses/*', status: 500, times: 2 });
  const add = async () => {
    poiService.addPointOfInterest('Arbejde');
    poiService.setModalOpen(false);
    await settled();
    poiService.setModalOpen(true);
    await settled();
    const { name, search } = poiStore.value.editModal;
    return [name, search.selectedAddress?.addressID, places().length];
  };
  poiService.setModalOpen(true);
  poiService.setAddressSlug(home.addressID);
  expect(await add()).toEqual(['Arbejde', home.addressID, 0]);
  expect(await add()).toEqual([undefined, undefined, 1]);
});

it('begins with the place that was left by a touch beside the dialog, but not with one that was given up', () => {
  const openAgain = (leave: () => void) => {
    poiService.setModalOpen(true);
    poiService.setAddressSlug(home.addressID);
    leave();
    poiService.setModalOpen(true);
    const { name, search } = poiStore.value.editModal;
    poiService.setModalOpen(false);
    return [name, search.selectedAddressSlug];
  };
  expect(openAgain(() => poiService.leaveModal('Arbejde'))).toEqual(['Arbejde', home.addressID]);
  expect(openAgain(() => poiService.setModalOpen(false))).toEqual([undefined, undefined]);
});

it('begins with the place that was left while the one before was still being added', async () => {
  poiService.setModalOpen(true);
  poiService.setAddressSlug(home.addressID);
  poiService.addPointOfInterest('Arbejde');
  poiService.setModalOpen(true);
  poiService.setAddressSlug(other.addressID);
  poiService.leaveModal('Skole');
  await settled();
  expect(places()).toHaveLength(1);
  poiService.setModalOpen(true);
  expect(poiStore.value.editModal.name).toBe('Skole');
});

it('brings back a place that the backend refuses to delete', async () => {
  const { email, password } = await openAccountsOf(backend)();
  await firstValueFrom(usersService.signIn(email, password));
  await settled();
  poiService.setAddressSlug(home.addressID);
  await settled();
  poiService.addPointOfInterest('Arbejde');
  await settled();
  const [place] = places();

  // Nor can the list be had anew.
  await backend.disturb({ path: '/user/points*', status: 500 });
  poiService.deletePointOfInterest(place?.userPointOfInterestID ?? '');
  // Gone before the answer comes, so that nobody presses again.
  expect(places()).toEqual([]);
  await settled();
  expect([toasts()[0], places()]).toEqual(['Fejl', [place]]);
  await firstValueFrom(usersService.signOut());
});

it('asks only those to sign in for a place whose session has ended', async () => {
  const navigate = jest.spyOn(appService, 'navigate').mockReturnValue();
  const session = jest.spyOn(usersService, 'getSession').mockReturnValue(of({}));
  poiService.addPointOfInterest('Arbejde');
  expect(navigate).not.toHaveBeenCalled();
  userStore.update(setProp('user', { username: 'ida' } as User));
  poiService.addPointOfInterest('Arbejde');
  expect(navigate).toHaveBeenCalledWith('Login');
  userStore.update(reset());
  await settled();
  for (const replaced of [navigate, session]) replaced.mockRestore();
});

it('keeps the times of each page apart, and asks for nothing twice', async () => {
  pointsOfInterestStore.update(
    addEntities([
      { userPointOfInterestID: 'near', name: 'Nær|', location: home.coordinates },
      { userPointOfInterestID: 'far', name: 'Fjern|', location: { lat: 67, lon: 20 } },
    ] as never),
  );
  await calculateFrom(home);
  const fromHome = await times(home);
  expect(fromHome).toMatchObject({ near: { id: 'near' }, far: null });

  await calculateFrom(other);
  expect(await times(other)).not.toEqual(fromHome);
  expect(await times(home)).toEqual(fromHome);
  await calculateFrom(home);
  expect(await asked()).toEqual(['/travel-times', '/travel-times']);

  // What is known of one way to travel says nothing about another.
  await backend.disturb({ path: '/travel-times', status: 500 });
  poiService.setTravelType('bike');
  poiService.calcTravelTime();
  await settled();
  const { loading, hasFailed } = poiStore.value;
  expect([await times(home), loading, hasFailed]).toEqual([{}, false, true]);
  poiService.setTravelType('car');
  expect(await times(home)).toEqual(fromHome);
});

it('asks again after an answer that holds no travel times', async () => {
  pointsOfInterestStore.update(
    addEntities({ userPointOfInterestID: 'one', name: 'Et|', location: { lat: 55.5, lon: 12 } }),
  );
  await backend.disturb({ path: '/travel-times', body: 'Vi er snart tilbage', times: 1 });
  await calculateFrom(home);
  expect(poiStore.value.hasFailed).toBe(true);
  await calculateFrom(home);
  expect([await times(home), poiStore.value.hasFailed]).toEqual([{ one: expect.anything() }, false]);
});

it('stops loading when the last place goes while its times are on their way', async () => {
  poiService.setAddress(home);
  pointsOfInterestStore.update(
    addEntities({ userPointOfInterestID: 'one', name: 'Et|', location: { lat: 55.5, lon: 12 } }),
  );
  poiService.calcTravelTime();
  expect(poiStore.value.loading).toBe(true);
  pointsOfInterestStore.update(reset());
  poiService.calcTravelTime();
  expect(poiStore.value.loading).toBe(false);
});

async function calculateFrom(address: AddressModel) {
  poiService.setAddress(address);
  poiService.calcTravelTime();
  await settled();
}

const times = ({ addressID }: AddressModel) => firstValueFrom(poiQuery.savedPOIs.selectTimes(addressID));
const places = () => [...pointsOfInterestStore.value.entities.values()];
const toasts = () => [...toastsStore.value.entities.values()].map(({ title }) => title);
const asked = async () => (await backend.requests()).map(({ path }) => path);
