const SECOND = 1000;

/** The position of each pin on the picture of the city, from the upper left corner. */
const PINS = [
  { type: 1, top: 15, left: 0 },
  { type: 2, top: 55, left: 60 },
  { type: 3, top: -10, left: 115 },
  { type: 4, top: 60, left: 190 },
] as const;

export type Pin = (typeof PINS)[number];
type SearchStep = Pin & { verified: boolean; interval: number };

/**
 * The pros appear and are verified one after the other. `interval` is the time until the
 * next step, in milliseconds.
 */
export const PROGRESSIVE_SHOW_STEPS: SearchStep[] = PINS.flatMap((pin) => [
  { ...pin, verified: false, interval: SECOND / 3 },
  { ...pin, verified: true, interval: (SECOND * 2) / 3 },
]);

/** The delay before the first step, in milliseconds. */
export const PROGRESSIVE_SHOW_ANIMATION_INTERVAL = SECOND / 3;

const TOTAL_DURATION = PROGRESSIVE_SHOW_STEPS.reduce((total, { interval }) => total + interval, 0);
const LAST_STEP_DURATION = TOTAL_DURATION * 0.1;

/** The speed of the bar varies, to look like a real search. */
export const PROGRESS_SEGMENTS = [
  { toValue: 40, duration: TOTAL_DURATION * 0.25 },
  { toValue: 60, duration: TOTAL_DURATION * 0.15 },
  { toValue: 90, duration: TOTAL_DURATION * 0.3 },
  { toValue: 95, duration: TOTAL_DURATION * 0.2 },
  { toValue: 100, duration: LAST_STEP_DURATION },
];

/** The pins that are visible after `stepCount` steps. All pins before the newest one are verified. */
export const getShownPins = (stepCount: number) => {
  const current = PROGRESSIVE_SHOW_STEPS[Math.min(stepCount, PROGRESSIVE_SHOW_STEPS.length) - 1];
  if (!current) return [];
  return PINS.filter(({ type }) => type <= current.type).map((pin) => ({
    ...pin,
    verified: pin.type < current.type || current.verified,
  }));
};
