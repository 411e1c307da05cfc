/**
 * Masks a card number: `4242` becomes `•••• •••• •••• 4242`, and missing digits become a fourth
 * group of dots.
 */
const HIDDEN = '••••';

export const onlyShowLast4Numbers = (last4?: string) => `${HIDDEN} ${HIDDEN} ${HIDDEN} ${last4 || HIDDEN}`;
