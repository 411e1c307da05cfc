import type { PressableProps } from 'react-native';

/** Phones handle the space bar of a connected keyboard themselves. */
export const pressOnSpaceKey: PressableProps['onKeyDown'] = undefined;
