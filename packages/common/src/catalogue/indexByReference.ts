/** If several items have the same reference, the first one wins. */
export const indexByReference = <Item extends { reference: string }>(items: Item[]) => {
  const index = new Map<string, Item>();
  for (const item of items) {
    if (!index.has(item.reference)) index.set(item.reference, item);
  }
  return index;
};
