/** "Åløkkevej 12" becomes "aaloekkevej-12". */
export function toSlug(text: string) {
  // Danish letters are spelled out first, or the next step would turn them into dashes.
  return text
    .toLowerCase()
    .replace(/æ/g, 'ae')
    .replace(/ø/g, 'oe')
    .replace(/å/g, 'aa')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
}
