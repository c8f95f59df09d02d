/** The fields of the valuation service, by our own names. */
const FIELDS = {
  applicablePropertyValuation: 'ejd_vaerdi_gaeldende',
  applicableLotValuation: 'grund_vaerdi_gaeldende',
  applicablePropertyValueTax: 'ejd_skat_gaeldende',
  applicableLotValueTax: 'grundskyld_gaeldende',
  preliminaryPropertyValuation2022: 'ejd_vaerdi_foreloebig_2022',
  preliminaryLotValuation2022: 'grund_vaerdi_foreloebig_2022',
  preliminaryPropertyValuation2024: 'ejd_vaerdi_foreloebig_2024',
  preliminaryLotValuation2024: 'grund_vaerdi_foreloebig_2024',
  preliminaryPropertyValueTax: 'ejd_skat_foreloebig_2022',
  preliminaryLandValueTax: 'grundskyld_foreloebig_2022',
  propertyValue2020: 'ejendomsvaerdi_2020',
  lotValue2020: 'grundvaerdi_2020',
} as const;

/** Amounts in kroner. */
export type PublicValuationData = { [field in keyof typeof FIELDS]?: number };
export type ValuationAnswer = { [field in (typeof FIELDS)[keyof typeof FIELDS]]?: number };

export function toPublicValuationData(answer?: ValuationAnswer | null): PublicValuationData | undefined {
  if (!answer) return undefined;
  return Object.fromEntries(
    Object.entries(FIELDS).map(([field, received]) => [field, toAmount(answer[received])]),
  );
}

/** The beginning of a text, such as the "4" of "4 mio.", is no amount. */
function toAmount(received: unknown) {
  return /^\d+(\.\d+)?$/.test(String(received)) ? Number(received) : undefined;
}
