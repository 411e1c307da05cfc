/**
 * Accepts a whole number with up to as many digits as the mask. A separator ends the number, but stays visible: without
 * it, "2.50" would become 25 while the customer types.
 */
export const applyMask = (text: string, mask: string) => {
  const [, digits = '', separator = ''] = /^[^\d.,]*(\d*)(\D?)/u.exec(text) ?? [];
  return digits.slice(0, mask.length) + separator;
};
