const DIGIT = '9';

/** Fills the digits of the text into the mask, in which 9 stands for any digit. Drops digits that don't fit. */
export const applyMask = (text: string, mask: string) => {
  const digits = text.replace(/\D/g, '');
  let next = 0;
  let masked = '';
  for (const symbol of mask) {
    if (next === digits.length) break;
    masked += symbol === DIGIT ? digits[next++] : symbol;
  }
  return masked;
};
