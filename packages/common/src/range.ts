/** `range(3)` gives 0, 1, 2 and `range(1, 3)` gives 1, 2: the end is excluded. */
export const range = (start: number, end?: number, step = 1): number[] => {
  if (end === undefined) return range(0, start);
  const length = Math.max(0, Math.ceil((end - start) / step));
  return Array.from({ length }, (_, index) => start + index * step);
};
