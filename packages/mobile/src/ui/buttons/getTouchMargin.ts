/** The least side, in points, that a finger reliably meets. */
const TOUCH_AREA = 44;

/** How far around a control of this height touches must count too: give it as `hitSlop`. */
export const getTouchMargin = (height: number) => Math.max(0, (TOUCH_AREA - height) / 2);
