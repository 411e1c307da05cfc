import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

/** The fade between the price row and the basket ends after a fifth of the drag. */
const FADE_SPEED = 5;

/**
 * `position` is 0 for the collapsed sheet and 1 for the expanded one. Invisible parts get
 * `display: none`, so that screen readers and keyboards skip them.
 */
export const useFadeStyles = (position: SharedValue<number>) => ({
  expanded: useAnimatedStyle(() => ({ display: position.get() > 0 ? 'flex' : 'none' })),
  basket: useAnimatedStyle(() => ({ opacity: Math.min(1, FADE_SPEED * position.get()) })),
  preview: useAnimatedStyle(() => {
    const opacity = Math.max(0, 1 - FADE_SPEED * position.get());
    return { opacity, display: opacity > 0 ? 'flex' : 'none' };
  }),
});
