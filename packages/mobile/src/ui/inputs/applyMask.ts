const DIGIT = '9';

/** Keeps what fits the pattern, in which 9 stands for one digit and anything else for itself. */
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
