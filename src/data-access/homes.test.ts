import { firstValueFrom, lastValueFrom, toArray } from 'rxjs';
import { InteractionSourceEnum, InteractionType } from '@/api-client/enums';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { reset } from '@/state/entity-store';
import { addressKey } from '../../sample-backend/homes/address-routes';
import { settled } from '../../sample-backend/settled-for-tests';
import { startForTests } from '../../sample-backend/start-for-tests';
import { until } from '../../sample-backend/until-for-tests';
import { createWorld } from '../../sample-backend/world/create-world';
import { addressesQuery } from './addresses/addresses-query';
import { addressesService } from './addresses/addresses-service';
import { addressesStore } from './addresses/addresses-store';
import { casesQuery } from './cases/cases-query';
import { casesService } from './cases/cases-service';
import { casesStore } from './cases/cases-store';
import { institutionsQuery } from './institutions/institutions-query';
import { institutionsService } from './institutions/institutions-service';
import { interactionsService } from './interactions/interactions-service';
import { publicValuationQuery } from './public-valuation/public-valuation-query';
import { publicValuationService } from './public-valuation/public-valuation-service';
import { publicValuationStore } from './public-valuation/public-valuation-store';
import { searchService } from './search/search-service';

/** What the page of a home loads, one after the other, against one backend. */

const world = createWorld();
let backend: Awaited<ReturnType<typeof startForTests>>;
let caseIDs: [string, string];
const error = jest.spyOn(console, 'error').mockImplementation(() => {});
for (const level of ['log', 'debug', 'warn'] as const)
  jest.spyOn(console, level).mockImplementation(() => {});

beforeAll(async () => {
  backend = await startForTests({ world });
  const villas = { addressTypes: ['villa' as const], municipalities: [{ name: 'Odense' }], perPage: 2 };
  const { cases } = await firstValueFrom(searchService.searchListCases(villas));
  caseIDs = [cases[0]?.caseID ?? '', cases[1]?.caseID ?? ''];
});
afterAll(() => backend.close());
beforeEach(async () => {
  casesStore.update(reset());
  addressesStore.update(reset());
  error.mockClear();
  await backend.reset();
});

const paths = async () => (await backend.requests()).map(({ path }) => path);

describe('a case', () => {
  it('gives way to the one that is asked for next, and is fetched only once', async () => {
    const [first, second] = caseIDs;
    await backend.disturb({ path: `/cases/${first}`, delayMs: 50 });
    casesService.load(first);
    casesService.load(second);
    await until(() => casesQuery.hasEntity(second));
    await settled();
    expect(casesQuery.hasEntity(first)).toBe(false);
    expect(casesStore.value).toMatchObject({ activeId: second, isLoading: false });

    casesService.load(first);
    await until(() => casesQuery.hasEntity(first));
    casesService.load(second);
    expect((await firstValueFrom(casesQuery.active$))?.caseID).toBe(second);
    expect(await paths()).toHaveLength(3);
  });

  it('is shown as it was after a while, until the backend has told of it anew', async () => {
    const [caseID] = caseIDs;
    const price = () => casesStore.getEntity(caseID)?.priceCash;
    casesService.load(caseID);
    await until(() => casesQuery.hasEntity(caseID));
    const before = casesStore.getEntity(caseID);

    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
    casesService.load(caseID);
    expect(casesStore.value).toMatchObject({ activeId: caseID, isLoading: false });
    await settled();
    expect(casesStore.getEntity(caseID)).toBe(before);

    clock.mockReturnValue(Date.now() + 11 * 60_000);
    await backend.disturb({ path: `/cases/${caseID}`, status: 200, body: { ...before, priceCash: 1 } });
    casesService.load(caseID);
    expect(price()).toBe(before?.priceCash);
    await until(() => price() === 1);
    clock.mockRestore();
  });

  it.each([
    [404, false],
    [500, true],
  ])('that is held and then answered with %d is still there: %s', async (status, isThere) => {
    const [caseID] = caseIDs;
    casesService.load(caseID);
    await until(() => casesQuery.hasEntity(caseID));
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
    await backend.disturb({ path: `/cases/${caseID}`, status });
    casesService.load(caseID);
    await settled();
    expect(casesQuery.hasEntity(caseID)).toBe(isThere);
    clock.mockRestore();
  });

  it('that cannot be had leaves the active one in place, and the next one still loads', async () => {
    const [first, second] = caseIDs;
    casesService.load(first);
    await until(() => casesQuery.hasEntity(first));
    casesService.load('gone');
    await until(() => casesStore.value.error !== undefined);
    expect(casesStore.value).toMatchObject({
      activeId: first,
      isLoading: false,
      error: { text: expect.any(Error) },
    });
    casesService.load(second);
    await until(() => casesStore.value.activeId === second);
  });

  it('is null among others when it cannot be had', async () => {
    const [first, second] = caseIDs;
    const found = await firstValueFrom(casesService.fetchCasesByCaseIDs([second, 'gone', first]));
    expect(found.map((listing) => listing?.caseID)).toEqual([second, undefined, first]);
  });

  it('that is held already is not taken over again', () => {
    const held = { caseID: 'a', isNew: true } as Parameters<typeof casesService.hydrate>[0];
    casesService.hydrate(held);
    casesService.hydrate(held, true);
    casesService.hydrate(undefined, true);
    expect(casesStore.value.isLoading).toBe(false);
  });
});

describe('an address', () => {
  let address: AddressModel;
  beforeEach(async () => {
    const found = await firstValueFrom(addressesService.fetchAddressByCaseID(caseIDs[0]));
    if (!found) throw new Error('The sample backend has lost a home');
    address = found;
    await backend.reset();
  });

  it('comes with its history and is fetched only once', async () => {
    addressesService.load({ slug: address.slug });
    await until(() => addressesQuery.hasEntity(address.slug));
    const active = await firstValueFrom(addressesQuery.active$);
    expect(active?.addressID).toBe(address.addressID);
    expect(active?.events?.length).toBeGreaterThan(0);
    addressesService.load({ slug: address.slug, caseID: caseIDs[0] });
    expect(await paths()).toHaveLength(2);
  });

  it('is shown with its old history after a while, until the backend has told of it anew', async () => {
    const history = () => addressesStore.getEntity(address.slug)?.events;
    addressesService.load({ slug: address.slug });
    await until(() => addressesQuery.hasEntity(address.slug));
    const before = history();

    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
    await backend.disturb({ path: '*/timeline', status: 200, body: [] });
    addressesService.load({ slug: address.slug });
    expect(addressesStore.value.isLoading).toBe(false);
    expect(history()).toBe(before);
    await until(() => history()?.length === 0);
    clock.mockRestore();
  });

  it('is found by the key that ends some slugs, and is held under its own slug', async () => {
    const home = world.homeByAddressID(address.addressID);
    const slug = `gammelt-navn-${home && addressKey(home)}`;
    const found = await lastValueFrom(addressesService.fetch({ slug }));
    expect(found?.events?.length).toBeGreaterThan(0);
    expect([...addressesStore.value.entities.keys()]).toEqual([address.slug]);
  });

  it('is there without its history when only that cannot be had', async () => {
    await backend.disturb({ path: '*/timeline', status: 500 });
    const found = await lastValueFrom(addressesService.fetch({ slug: address.slug }));
    expect(found).toMatchObject({ slug: address.slug, events: undefined });
  });

  it('that cannot be had ends the stream, and later ones still load', async () => {
    await backend.disturb({ path: '/addresses/*', times: 1, status: 503 });
    addressesService.load({ slug: address.slug });
    await until(() => addressesStore.value.error !== undefined);
    expect(addressesStore.value).toMatchObject({
      isLoading: false,
      error: { text: 'Failed to fetch address details!' },
    });
    addressesService.load({ slug: address.slug });
    await until(() => addressesQuery.hasEntity(address.slug));
  });

  it('loaded by its id does not become the active one, nor replace what is held', async () => {
    addressesService.loadByAddressID(address.addressID);
    await until(() => addressesQuery.hasEntity(address.slug));
    const held = addressesStore.getEntity(address.slug);
    addressesService.loadByAddressID(address.addressID);
    await until(() => !addressesStore.value.isLoading);
    expect(await firstValueFrom(addressesQuery.selectByAddressID(address.addressID))).toBe(held);
    expect(addressesStore.value.activeId).toBeUndefined();
  });

  it('selects another of its cases wherever it is held', () => {
    const listing = (caseID: string) => ({ ...address.case, caseID }) as NonNullable<AddressModel['case']>;
    const cases = [listing('a'), listing('b')];
    addressesService.hydrate([
      { ...address, cases, case: cases[0] },
      { ...address, slug: 'other' },
    ]);
    addressesService.setActiveCase('b');
    const selected = [...addressesStore.value.entities.values()].map(({ case: shown }) => shown?.caseID);
    expect(selected).toEqual(['b', caseIDs[0]]);
  });

  it('has the homes sold around it, but not itself, as neighbours', async () => {
    const sold = await firstValueFrom(searchService.searchListAddresses({ perPage: 1 }, true));
    const [home] = sold.addresses;
    if (!home) throw new Error('The sample backend has no sold homes');
    const nearby = await firstValueFrom(addressesService.fetchAddressesNearby(home, 'sold', 20_000, 5));
    expect(nearby.length).toBeGreaterThan(0);
    expect(nearby.map(({ addressID }) => addressID)).not.toContain(home.addressID);

    await backend.reset();
    const nowhere = { ...home, coordinates: undefined };
    const answers = addressesService.fetchAddressesNearby(nowhere, 'sold').pipe(toArray());
    expect(await lastValueFrom(answers)).toEqual([]);
    expect(await paths()).toEqual([]);
  });

  it('has schools, asked for again only when they could not be had', async () => {
    const { municipalityCode } = address.municipality;
    institutionsService.loadMunicipalityInstitutions(municipalityCode);
    await until(() => institutionsQuery.hasMunicipalityInstitutions(municipalityCode));
    const schools$ = institutionsQuery.selectMunicipalityInstitutions(municipalityCode);
    expect((await firstValueFrom(schools$)).length).toBeGreaterThan(0);

    institutionsService.loadMunicipalityInstitutions(municipalityCode);
    await backend.disturb({ path: '/municipalities/*', status: 500 });
    institutionsService.loadMunicipalityInstitutions(1);
    await until(() => institutionsQuery.hasMunicipalityInstitutions(1));
    expect(await paths()).toHaveLength(2);
    institutionsService.loadMunicipalityInstitutions(1);
    await until(async () => (await paths()).length === 3);
  });

  it('has a public valuation, asked for until it has come', async () => {
    await backend.disturb({ path: '/api/vurdering', status: 502, times: 1 });
    publicValuationService.load(address);
    publicValuationService.load(address);
    await until(() => publicValuationQuery.hasEntity(address.addressID));
    publicValuationService.load(address);
    expect(await firstValueFrom(publicValuationQuery.active$)).toMatchObject({
      missingValuation: false,
      valuationData: { preliminaryPropertyValuation2022: expect.any(Number) },
    });
    const [, request, ...others] = await backend.requests();
    expect(request?.query).toMatchObject({ kommunekode: 'eq.0461' });
    expect(others).toEqual([]);
  });

  it.each([
    ['a cooperative', { case: undefined, addressType: 'cooperative' as const }, 0],
    ['a home without a property number', { bfeNumbers: [], propertyNumber: undefined }, 0],
    ['a home that the service does not know', { bfeNumbers: [], propertyNumber: -1 }, 1],
  ])('is marked when it has no valuation: %s', async (addressID, facts, requestCount) => {
    publicValuationService.load({ ...address, ...facts, addressID });
    await until(() => publicValuationQuery.hasEntity(addressID));
    expect(await firstValueFrom(publicValuationQuery.active$)).toMatchObject({
      addressID,
      missingValuation: true,
    });
    expect(await paths()).toHaveLength(requestCount);
    expect(await firstValueFrom(publicValuationQuery.isLoading$)).toBe(false);
  });

  it.each([
    [3_100_000, 3_100_000],
    ['3100000.00', 3_100_000],
    ['4 mio.', undefined],
    [null, undefined],
  ])('reads a valuation of %j as %j', (received, amount) => {
    const answer = { ejd_vaerdi_foreloebig_2022: received as number };
    expect(publicValuationService.toPublicValuationData(answer)?.preliminaryPropertyValuation2022).toBe(
      amount,
    );
  });

  it('has a valuation for those who come back after a failure', async () => {
    const other = { ...address, addressID: 'cut off' };
    const isMissing = () => publicValuationStore.getEntity('cut off')?.missingValuation;
    await backend.disturb({ path: '/api/vurdering', cut: true });
    publicValuationService.load(other);
    await until(() => isMissing() === true);
    expect(error).toHaveBeenCalledTimes(1);

    await backend.reset();
    publicValuationService.load(other);
    await until(() => isMissing() === false);
  });
});

it('goes on reporting events after one was lost', async () => {
  const interaction = {
    type: InteractionType.ClickFavorite,
    source: InteractionSourceEnum.IosApp,
    caseID: caseIDs[0],
  };
  await backend.disturb({ path: '/interactions', times: 1, status: 500 });
  interactionsService.register(interaction);
  await until(() => error.mock.calls.length > 0);
  expect(error.mock.calls[0]?.[0]).toBe(
    `Failed to register case interaction "${JSON.stringify(interaction)}" due to:`,
  );
  // Nobody is led away from what they read.
  expect(error.mock.calls[0]?.[1].request.isToPortal).toBe(false);
  interactionsService.register(interaction);
  await until(async () => (await paths()).length === 2);
  expect(await firstValueFrom(interactionsService.postInteraction(interaction))).toBe(true);
});
