const WARM_UP_RUNS = 2000;
const RUNS = 2000;

const time = (run: () => unknown) => {
  const start = performance.now();
  run();
  return performance.now() - start;
};

/** The median duration of a run in milliseconds, after a warm-up. Single slow runs don't change a median. */
export const measure = (run: () => unknown) => {
  for (let index = 0; index < WARM_UP_RUNS; index++) run();
  const times = Array.from({ length: RUNS }, () => time(run)).sort((a, b) => a - b);
  return times[RUNS / 2] ?? Number.NaN;
};
