/** The title over the homes that a search found. */
export function calculateHeaderTitle(name?: string, hasDrawnArea = false, isMapSearch = false): string {
  if (name && name !== 'Danmark') return name;
  if (hasDrawnArea) return 'Tegnet område';
  return isMapSearch ? 'Søg på kort' : 'Danmark';
}
