import { formatNumber } from '@/domain/shared-formatters/format-number';
import type { IconName } from '@/ui-assets/icon/icon';

/** One fact of a home. With a title and a text, people can have it explained. */
export type AddressAttribute = Measured | YesOrNo;

type Explanation = { labelPrefix?: string; tooltipTitle?: string; tooltipBody?: string };
type Measured = Explanation & {
  name: keyof typeof MEASURED;
  value: number;
  /** Shortens the word for rooms. */
  compact?: boolean;
};
type YesOrNo = Explanation & { name: keyof typeof YES_OR_NO; value?: boolean };

const area = ({ value }: Measured) => `${formatNumber(value)} m²`;

const MEASURED = {
  housingArea: { icon: 'HousingArea', text: area },
  weightedArea: { icon: 'HousingArea', text: area },
  lotArea: { icon: 'LotArea', text: area },
  numberOfRooms: {
    icon: 'Rooms',
    text: ({ value, compact }: Measured) => `${value} ${compact ? 'vær.' : 'værelser'}`,
  },
  yearBuilt: { icon: 'YearBuilt', text: ({ value }: Measured) => `${value}` },
  monthlyCost: { icon: 'MonthlyCost', text: ({ value }: Measured) => `${formatNumber(value)} kr/md.` },
  numberOfToilets: {
    icon: 'Toilets',
    text: ({ value }: Measured) => `${value} ${value > 1 ? 'toiletter' : 'toilet'}`,
  },
} as const;

const YES_OR_NO = {
  hasBalcony: { icon: 'Balcony', label: 'Altan' },
  hasElevator: { icon: 'Elevator', label: 'Elevator' },
  hasTerrace: { icon: 'Terrace', label: 'Terrasse' },
  rightOfFirstRefusal: { icon: 'RightOfFirstRefusal', label: 'Forkøbsret' },
  petsAllowed: { icon: 'Pets', label: 'Husdyr' },
} as const;

export function attributeIcon({ name }: AddressAttribute): IconName {
  return { ...MEASURED, ...YES_OR_NO }[name].icon;
}

/** "Boligareal: 143 m²", "4 vær.", "Altan: Ja" or "Udvendigt: Ja Altan". */
export function attributeText(attribute: AddressAttribute): string {
  const { labelPrefix } = attribute;
  if (isMeasured(attribute)) {
    const text = MEASURED[attribute.name].text(attribute);
    return labelPrefix ? `${labelPrefix}: ${text}` : text;
  }
  const { label } = YES_OR_NO[attribute.name];
  const answer = attribute.value ? 'Ja' : 'Nej';
  return labelPrefix ? `${labelPrefix}: ${answer} ${label}` : `${label}: ${answer}`;
}

function isMeasured(attribute: AddressAttribute): attribute is Measured {
  return attribute.name in MEASURED;
}
