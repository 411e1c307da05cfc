/** The minimum height of a touch target, in points. */
const MIN_TOUCH_HEIGHT = 44;

/** The `hitSlop` that enlarges the touch area of a control to the minimum height. */
export const getHitSlop = (height: number) => Math.max(0, (MIN_TOUCH_HEIGHT - height) / 2);
