/** Rounds a rating up to the next half star: 4.2 becomes four and a half, 4.6 becomes five. */
export const countStars = (rate: number, max: number) => {
  const rounded = Math.ceil(rate * 2) / 2;
  return {
    full: Math.floor(rounded),
    half: !Number.isInteger(rounded),
    empty: Math.max(0, max - Math.ceil(rounded)),
  };
};
