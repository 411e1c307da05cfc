import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

/** The row has given way to the basket once the sheet has gone a fifth of its way. */
const SPEED = 5;

/** `position` goes from 0 for the closed sheet to 1. What can't be seen is out of reach of screen readers and keyboards too. */
export const useFadeStyles = (position: SharedValue<number>) => ({
  whole: useAnimatedStyle(() => ({ display: position.get() > 0 ? 'flex' : 'none' })),
  basket: useAnimatedStyle(() => ({ opacity: Math.min(1, SPEED * position.get()) })),
  preview: useAnimatedStyle(() => {
    const opacity = Math.max(0, 1 - SPEED * position.get());
    return { opacity, display: opacity > 0 ? 'flex' : 'none' };
  }),
});
