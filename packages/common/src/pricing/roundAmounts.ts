/** Adding 0 turns -0 into 0, because -0 would be displayed with a minus sign. */
const roundToCent = (amount: number) => Math.round(amount) + 0;

/** Prices are computed with fractions of a cent: round all amounts once, at the end. */
export const roundAmounts = <Amounts extends object>(amounts: Amounts) =>
  Object.fromEntries(
    Object.entries(amounts).map(([name, value]) => [
      name,
      typeof value === 'number' ? roundToCent(value) : value,
    ]),
  ) as Amounts;
