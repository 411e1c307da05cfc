/** To the nearest cent, halves up. Adding 0 turns a -0, which would be shown with its sign, into 0. */
const roundToCent = (amount: number) => Math.round(amount) + 0;

/** Engines compute with fractions of a cent and round each amount once, on its way out. */
export const roundAmounts = <Amounts extends object>(amounts: Amounts) =>
  Object.fromEntries(
    Object.entries(amounts).map(([name, value]) => [
      name,
      typeof value === 'number' ? roundToCent(value) : value,
    ]),
  ) as Amounts;
