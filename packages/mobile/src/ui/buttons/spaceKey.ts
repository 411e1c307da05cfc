import type { PressableProps } from 'react-native';

/** Phones press by themselves whatever a keyboard has reached. */
export const pressWithSpace: PressableProps['onKeyDown'] = undefined;
