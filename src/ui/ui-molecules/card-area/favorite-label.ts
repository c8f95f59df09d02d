/** What a press on the heart of a home does. */
export function favoriteLabel(home: string, isFavorite: boolean): string {
  return isFavorite ? `Fjern ${home} fra gemte` : `Gem ${home}`;
}
