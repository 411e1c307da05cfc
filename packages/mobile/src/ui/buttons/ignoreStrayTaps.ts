import type { RefObject } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { TimeOnScreen } from './useTimeOnScreen';

const DOUBLE_TAP_MS = 500;
/** Nobody sees a new button and presses it on purpose in less time. */
const REACTION_MS = 400;
/** The app is never too busy to handle a tap for longer. */
const MAX_DELAY_MS = 5000;
/** In points. Neighbouring options are further apart, even the ten scores of the survey on small phones. */
const MAX_DISTANCE = 25;

type Tap = { element: unknown; x: number; y: number; time: number; button?: TimeOnScreen };

let lastTap: Tap | undefined;

/** Undefined for presses without a position: those of keyboards, screen readers and unit tests. */
const findPosition = (press: GestureResponderEvent['nativeEvent'] | MouseEvent) => {
  // In browsers, the event is a click. Its `detail` is 0 if a key has caused it.
  if ('detail' in press) return press.detail > 0 ? press : undefined;
  return press.changedTouches?.[0];
};

/** The time of a tap by `performance.now()`. On some phones, the times of events have another start. */
const getTapTime = ({ time }: Tap) => {
  const now = performance.now();
  return time < now && now - time < MAX_DELAY_MS ? time : now;
};

/**
 * Whether the second tap hits a button that has just appeared, that the first one has just uncovered, or that has just
 * finished loading: the customer can't have read the result of the first tap yet, such as a new fee.
 */
const isTooSoon = (first: Tap, second: Tap) => {
  if (!second.button) return false;
  const { since, loadedAt } = second.button;
  const readySince = second.element === first.element ? loadedAt : Math.max(since, first.button?.until ?? 0);
  return getTapTime(second) - readySince < REACTION_MS;
};

const isSecondTap = (first: Tap, second: Tap) =>
  Math.hypot(second.x - first.x, second.y - first.y) < MAX_DISTANCE &&
  (isTooSoon(first, second) ||
    (second.element !== first.element && second.time - first.time < DOUBLE_TAP_MS));

const isStrayTap = (
  { currentTarget, timeStamp, nativeEvent }: GestureResponderEvent,
  button: TimeOnScreen | undefined,
) => {
  const position = findPosition(nativeEvent);
  if (!position) return false;
  // Uses the time of the event, because a busy app handles the second tap late.
  const tap = { element: currentTarget, x: position.pageX, y: position.pageY, time: timeStamp, button };
  const firstTap = lastTap && isSecondTap(lastTap, tap) ? lastTap : undefined;
  // Keeps the element of the first tap, so that a third tap at the same place is ignored too.
  lastTap = { ...tap, element: (firstTap ?? tap).element };
  return firstTap !== undefined;
};

/**
 * Ignores a tap at the place of the last one if the customer can't have seen yet what it hits. The last tap may have
 * opened or closed a dialog or a screen, or shown a fee, at once or after a request. Every component that can be pressed
 * must wrap its `onPress` in this function.
 */
export const ignoreStrayTaps =
  <Args extends unknown[]>(onPress: (...args: Args) => void, button?: RefObject<TimeOnScreen>) =>
  (...args: Args) => {
    const event = args[0] as GestureResponderEvent | undefined;
    if (!event?.nativeEvent || !isStrayTap(event, button?.current)) onPress(...args);
  };
