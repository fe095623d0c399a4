/** Keeps the first item of each id. */
export function uniqueOnes<Item extends { id: string }>(list: readonly Item[]) {
  const known = new Set<string>();
  return list.filter(({ id }) => !known.has(id) && known.add(id));
}
