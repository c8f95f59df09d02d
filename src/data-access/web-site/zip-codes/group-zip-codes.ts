import type { ZipCode } from '@/api-client/records/location';

/** Zip codes that form one district are shown as one: the highest, in its own place. */
export function groupZipCodes(zipCodes: readonly ZipCode[]): ZipCode[] {
  const highest = new Map<string, ZipCode>();
  for (const zipCode of zipCodes) {
    const held = zipCode.group && highest.get(zipCode.group);
    if (zipCode.group && (!held || zipCode.zipCode > held.zipCode)) highest.set(zipCode.group, zipCode);
  }
  return zipCodes.flatMap((zipCode) => {
    const chosen = zipCode.group ? highest.get(zipCode.group) : zipCode;
    return chosen?.zipCode === zipCode.zipCode ? chosen : [];
  });
}

/** Finds a district by its group as well as by any of its zip codes. */
export function findByZipCode(zipCodes: readonly ZipCode[], value: number | string): ZipCode | undefined {
  const found = zipCodes.find(({ zipCode, group }) => zipCode === value || group === value);
  if (!found?.group) return found;
  return zipCodes
    .filter(({ group }) => group === found.group)
    .reduce((highest, zipCode) => (zipCode.zipCode > highest.zipCode ? zipCode : highest), found);
}
