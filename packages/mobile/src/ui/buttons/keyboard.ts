import type { PressableProps } from 'react-native';

/** Phones make links accessible to a connected keyboard themselves, and handle its space bar. */
export const linkKeyboardProps = {};
export const pressOnSpaceKey: PressableProps['onKeyDown'] = undefined;
