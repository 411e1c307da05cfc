type ListName<Value> = {
  [Name in keyof Value]-?: NonNullable<Value[Name]> extends readonly unknown[] ? Name : never;
}[keyof Value];

/** The marketplace may send null in place of an empty list. */
export const fillLists = <Value extends object>(value: Value, ...names: ListName<Value>[]): Value => ({
  ...value,
  ...Object.fromEntries(names.map((name) => [name, value[name] ?? []])),
});
