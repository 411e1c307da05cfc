/** Where a reference comes twice, the first record counts. */
export const indexByReference = <Item extends { reference: string }>(items: Item[]) => {
  const index = new Map<string, Item>();
  for (const item of items) {
    if (!index.has(item.reference)) index.set(item.reference, item);
  }
  return index;
};
