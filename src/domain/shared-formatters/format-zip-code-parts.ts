/**
 * "8000 Aarhus C", and for a range of codes under one name "1050-1473 København K", with the group as its first
 * code. The text always begins with a four-digit code: statistics read it back from there.
 */
export function formatZipCodeParts(name: string, zipCode: number | string, group?: number | string | null) {
  return group ? `${group}-${zipCode} ${name}` : `${zipCode} ${name}`;
}
