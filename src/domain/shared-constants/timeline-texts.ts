/** What an event in the history of an address is called, by the kind of event. */
export const AddressTimelineEventTitle = {
  Open: 'Udbudt til salg på kalvora',
  Closed: 'Fjernet fra kalvora',
  Built: 'Bygget',
  Renovated: 'Ombygning',
  PriceDrop: 'Prisfald',
  PriceIncrease: 'Prisstigning',
  SoldNormal: 'Solgt, alm. frit salg',
  SoldFamily: 'Solgt, familiehandel',
  SoldAuction: 'Solgt, auktion',
  SoldOther: 'Solgt, øvrigt',
  Unknown: '',
} as const;

/** The same in a word or two. */
export const AddressTimelineEventLabel = {
  Open: 'På markedet',
  Closed: 'Af markedet',
  Built: 'Byggeår',
  Renovated: 'Ombygningsår',
  PriceDrop: 'Prisfald',
  PriceIncrease: 'Prisstigning',
  SoldNormal: 'Fri handel',
  SoldFamily: 'Familiehandel',
  SoldAuction: 'Auktion',
  SoldOther: 'Øvrigt',
  Unknown: '',
} as const satisfies Record<keyof typeof AddressTimelineEventTitle, string>;
