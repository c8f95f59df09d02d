/*
 * Builds what the app shows of a realtor's office, in a short and a full form. realtorRecord
 * spreads the result of realtorSummary and adds description, staff and ratings, so both forms
 * agree on name, slug and contact details. Invented details are drawn from a Chance that is made
 * anew from the realtorID at each call.
 */
import { RealtorRatingStateEnum } from '@/api-client/enums';
import type { Realtor } from '@/api-client/records/realtor';
import { Chance } from '../world/chance';
import type { RealtorOffice } from '../world/world';
import { logoOf } from './image-links';
import { inTown, townName } from './place-names';
import { toSlug } from './slug';

/** What cards and pages of homes show of a realtor. */
export function realtorSummary(office: RealtorOffice, origin: string): Realtor {
  const { realtorID, chain, town } = office;
  // Contact details and ratings use chances with different texts, so a further draw for one leaves
  // the other as it was.
  const chance = new Chance(`${realtorID}/contact`);
  const name = `${chain.name} ${townName(town)}`;
  return {
    realtorID,
    name,
    slug: `${toSlug(name)}-${realtorID}`,
    _links: { self: { href: `/realtors/${realtorID}` } },
    url: `https://${chain.domain}/${toSlug(town.name)}`,
    contactInformation: {
      roadName: chance.pick(['Storegade', 'Torvet', 'Algade', 'Jernbanegade', 'Søndergade']),
      houseNumber: String(Math.floor(chance.between(1, 60))),
      zipCode: town.zip.code,
      cityName: town.zip.name,
      email: `${toSlug(town.name).replaceAll('-', '')}@${chain.domain}`,
      // No number in Denmark begins with a zero.
      phone: `0${Math.floor(chance.between(1_000_000, 9_999_999))}`,
    },
    realtorBranch: { realtorBranchID: chain.branchID, name: chain.name, logo: logoOf(chain, origin) },
  };
}

/**
 * The full form, for which the summary comes first and the keys after it would win over any of the
 * same name.
 */
export function realtorRecord(office: RealtorOffice, origin: string): Realtor {
  const chance = new Chance(`${office.realtorID}/rating`);
  // Each call draws a new score and basis, so seller and buyer differ. Scores keep one decimal:
  // 4.27 becomes 42.7, then 43, then 4.3.
  const score = () => ({
    score: Math.round(chance.between(3.6, 5) * 10) / 10,
    basis: Math.floor(chance.between(8, 140)),
    state: RealtorRatingStateEnum.Valid,
  });
  // Drawn before the return because two fields need the same number. Rounding up gives 2 realtors
  // for 3 employees and 4 for 10, so there is at least one and never more than the staff.
  const employees = Math.floor(chance.between(3, 18));
  return {
    ...realtorSummary(office, origin),
    descriptionTitle: `Din lokale mægler ${inTown(office.town)}`,
    descriptionBody: `Vi har solgt boliger ${inTown(office.town)} gennem mange år og kender både vejene og priserne. Hos os følger den samme mægler dig fra det første møde, til nøglerne skifter hænder.`,
    associationOfDanishRealtorsMember: chance.happens(0.9),
    numberOfEmployees: employees,
    numberOfRealtors: Math.ceil(employees / 2.5),
    rating: { seller: score(), buyer: score() },
  };
}
