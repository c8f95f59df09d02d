import { RegistrationType } from '@/api-client/enums';

export { RegistrationType };

/** How a home changed hands. */
export const registrationTypeOptions: readonly { label: string; value: RegistrationType }[] = [
  { label: 'Fri handel', value: RegistrationType.Normal },
  { label: 'Familiehandel', value: RegistrationType.Family },
  { label: 'Auktion', value: RegistrationType.Auction },
  { label: 'Andet', value: RegistrationType.Other },
];

export const registrationTypesMap: ReadonlyMap<RegistrationType, string> = new Map(
  registrationTypeOptions.map(({ label, value }) => [value, label]),
);

export function toRegistrationTypeOption(registrationType: RegistrationType) {
  return registrationTypeOptions.find(({ value }) => value === registrationType);
}
