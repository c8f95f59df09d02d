import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import { placeholderCaseImage } from '@/domain/domain-cases/case-images';
import { createCase } from '@/domain/domain-cases/create-case';
import { createRealtor } from '@/domain/domain-realtors/create-realtor';
import { createAddress } from './create-address';

const realtor = {
  realtorID: 'r1',
  slug: 'hus-og-have#2-aarhus#17-#nord',
  contactInformation: {},
  realtorBranch: { realtorBranchID: 'b1', name: 'Hus og Have' },
};
const listing: Case = { caseID: 'abc', addressType: 'villa', realtor };
const address: Address = {
  addressID: 'a1',
  slug: 'skolevej-1',
  municipality: { name: 'Aarhus', municipalityCode: 751 },
  cases: [listing, { ...listing, caseID: 'def' }],
};

describe('a realtor', () => {
  it('loses every "#" with digits from its slug, and counts no open cases unless told', () => {
    expect(createRealtor(realtor)).toEqual({
      ...realtor,
      slug: 'hus-og-have-aarhus-#nord',
      openCasesCount: 0,
    });
    expect(createRealtor(realtor, 12).openCasesCount).toBe(12);
  });
});

describe('a case', () => {
  it('is completed where the backend sent nothing', () => {
    expect(createCase(listing)).toEqual({
      ...listing,
      realtor: createRealtor(realtor),
      images: [placeholderCaseImage],
      defaultImage: placeholderCaseImage,
      energyLabel: '',
      buildings: [],
      isNew: false,
      isFarm: false,
    });
  });

  it('keeps an empty list of pictures and writes the energy label in upper case', () => {
    expect(createCase({ ...listing, images: [], energyLabel: 'c' }, true)).toMatchObject({
      images: [],
      energyLabel: 'C',
      isNew: true,
    });
  });

  it.each([
    [-4.5, -4],
    [2.5, 3],
    [3.49, 3],
    [-4.6, -5],
    [-0.4, 0],
    [0, 0],
    [undefined, undefined],
  ])('rounds a price change of %d per cent to %d', (received, shown) => {
    expect(createCase({ ...listing, priceChangePercentage: received }).priceChangePercentage).toBe(shown);
  });

  it('without a realtor does not spoil the list it came in', () => {
    expect(createCase({ ...listing, realtor: undefined }).realtor).toBeUndefined();
  });
});

describe('an address', () => {
  it.each([
    ['the first case when none is asked for', undefined, 'abc'],
    ['the case asked for, whatever the letter case', 'DEF', 'def'],
    ['no case when the one asked for is gone', 'xyz', undefined],
  ])('selects %s', (_, caseID, selected) => {
    expect(createAddress(address, caseID).case?.caseID).toBe(selected);
  });

  it('has no selected case without cases, and replaces the older history that it carries', () => {
    const model = createAddress({ ...address, cases: [], events: [{ title: 'Solgt' }] });
    expect(model).toEqual({ ...address, buildings: [], cases: [], events: [] });
  });
});
