/*
 * Holds the invented banks that are shown with a home and chooses which of them lend for a given
 * type of address. Cooperatives get a shorter list with descriptions of their own, holiday homes
 * and holiday plots get every bank with a higher down payment, and the rest get the plain list.
 * Changes are made on copies, so the shared list stays as it is from one request to the next.
 */
import { AddressType } from '@/api-client/enums';
import type { Bank } from '@/api-client/records/bank';

/** Invented. Their logos stand below /images/logos/ of this server. */
export const BANKS: readonly Bank[] = [
  {
    name: 'Birkebanken',
    logo: 'birkebanken.webp',
    description: 'Få et lånebevis på to hverdage, og se med det samme, hvad boligen koster dig om måneden.',
    secondaryDescription: 'Tal med en rådgiver, der kender priserne i dit område – også om aftenen.',
    downPaymentRate: 0.05,
    redirectLinkLabel: 'Beregn dit lån',
    counsellingLinkLabel: 'Book et møde',
    advisorLinkUrl: 'https://birkebanken.example/raadgiver',
    advisorLinkLabel: 'Find rådgiver',
  },
  {
    name: 'Fjordkredit',
    logo: 'fjordkredit.webp',
    description: 'Fast eller variabel rente? Sammenlign begge dele, og vælg det lån, der passer til jer.',
    secondaryDescription: 'Vi gennemgår jeres økonomi og giver et klart svar på, hvad I kan købe for.',
    downPaymentRate: 0.05,
    redirectLinkLabel: 'Se din månedlige ydelse',
    counsellingLinkLabel: 'Bliv ringet op',
  },
  {
    name: 'Nordvind Bank',
    logo: 'nordvind-bank.webp',
    description: 'Rabat på renten til boliger med energimærke A og B.',
    secondaryDescription: 'Gratis rådgivning om både boligkøb og energiforbedringer.',
    downPaymentRate: 0.1,
    redirectLinkLabel: 'Beregn grønt boliglån',
    counsellingLinkLabel: 'Book grøn rådgivning',
    advisorLinkUrl: 'https://nordvindbank.example/raadgivning',
    advisorLinkLabel: 'Mød din rådgiver',
  },
  {
    name: 'Havnens Sparekasse',
    logo: 'havnens-sparekasse.webp',
    description: 'Den lokale sparekasse, hvor den samme rådgiver følger dig hele vejen.',
    secondaryDescription: 'Kom forbi til en kop kaffe, og få styr på budgettet, før du køber.',
    downPaymentRate: 0.05,
    redirectLinkLabel: 'Beregn boliglån',
    counsellingLinkLabel: 'Aftal et møde',
    advisorLinkUrl: 'https://havnenssparekasse.example/kontakt',
    advisorLinkLabel: 'Kontakt os',
  },
];

/** What a buyer has to pay of a summer house beyond the usual, as no mortgage covers more than three quarters of it. */
const MORE_FOR_HOLIDAYS = 0.2;
/**
 * Keyed by the exact name in BANKS. A bank that is renamed there but not here disappears from the
 * offers for cooperatives.
 */
const LENDERS_TO_COOPERATIVES: Record<string, string> = {
  Birkebanken: 'Lån til andelsbolig med sikkerhed i boligen. Få svar på to hverdage.',
  'Havnens Sparekasse': 'Andelsboliglån fra en rådgiver, der læser foreningens regnskab sammen med dig.',
};

/** Not every bank lends for every kind of home, nor on the same terms. */
export function banksFor(addressType?: string): Bank[] {
  if (addressType === AddressType.Cooperative) {
    // Filters and maps in one go: an empty array drops a bank without an entry, while a copy with
    // the new description stays. The other texts and the rate are those of the usual offer.
    return BANKS.flatMap((bank) => {
      const description = LENDERS_TO_COOPERATIVES[bank.name];
      return description ? { ...bank, description } : [];
    });
  }
  if (addressType === AddressType.HolidayHouse || addressType === AddressType.HolidayPlot) {
    // Rounded to two decimals because the sum of such fractions has a tail: 0.1 plus 0.2 gives
    // 0.30000000000000004 and becomes 0.3. A bank at 0.05 ends at 0.25.
    return BANKS.map((bank) => ({
      ...bank,
      downPaymentRate: Number((bank.downPaymentRate + MORE_FOR_HOLIDAYS).toFixed(2)),
    }));
  }
  // A new array, so a caller may sort or shorten it without touching BANKS. The banks in it are
  // still the shared objects. A call without an address type ends here as well.
  return [...BANKS];
}
