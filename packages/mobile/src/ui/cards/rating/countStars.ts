/** A rate is shown to the next half star: 4.2 as four and a half, 4.6 as five. */
export const countStars = (rate: number, max: number) => {
  const rounded = Math.ceil(rate * 2) / 2;
  return {
    full: Math.floor(rounded),
    half: !Number.isInteger(rounded),
    empty: Math.max(0, max - Math.ceil(rounded)),
  };
};
