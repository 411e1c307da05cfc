/** Adding 0 turns -0 into 0, because -0 would be displayed with a minus sign. */
const roundToCent = (amount: number) => Math.round(amount) + 0;

/**
 * Prices are computed with fractions of a cent: round all amounts once, at the end. Each is rounded on its own, so a price
 * can differ by a cent from the sum of its parts.
 */
export const roundAmounts = <Amounts extends object>(amounts: Amounts) =>
  Object.fromEntries(
    Object.entries(amounts).map(([name, value]) => [
      name,
      typeof value === 'number' ? roundToCent(value) : value,
    ]),
  ) as Amounts;
