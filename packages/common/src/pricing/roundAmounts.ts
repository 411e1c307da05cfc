/** Adding 0 turns -0 into 0, because -0 would be displayed with a minus sign. */
const roundToCent = (amount: number) => Math.round(amount) + 0;

/** What is taken off `total`. Both amounts are rounded first, so that the three amounts on screen add up. */
export const getRoundedReduction = (total: number, remaining: number) =>
  roundToCent(total) - roundToCent(remaining);

/** Prices are computed with fractions of a cent: round all amounts once, at the end. */
export const roundAmounts = <Amounts extends object>(amounts: Amounts) =>
  Object.fromEntries(
    Object.entries(amounts).map(([name, value]) => [
      name,
      typeof value === 'number' ? roundToCent(value) : value,
    ]),
  ) as Amounts;
