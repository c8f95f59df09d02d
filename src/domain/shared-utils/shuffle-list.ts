/** The same items in a random order, each order as likely as any other. */
export function shuffleList<Item>(list: readonly Item[]): Item[] {
  return list
    .map((item) => ({ item, rank: Math.random() }))
    .sort((first, second) => first.rank - second.rank)
    .map(({ item }) => item);
}
