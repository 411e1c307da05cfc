/** Copies the given fields, except those that the record lacks. */
export const pick = <T extends object, Key extends keyof T>(record: T, keys: readonly Key[]) =>
  Object.fromEntries(keys.filter((key) => key in record).map((key) => [key, record[key]])) as Partial<
    Pick<T, Key>
  >;
