/** Cuts a list into consecutive groups of at most the given size. */
export function groupList<Item>(size: number, list: readonly Item[]): Item[][] {
  const groups: Item[][] = [];
  for (let start = 0; start < list.length; start += size) groups.push(list.slice(start, start + size));
  return groups;
}
