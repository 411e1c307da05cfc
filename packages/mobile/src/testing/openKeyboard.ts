import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { isIOS } from '@/core/config/device';

const SCREEN = { x: 0, y: 0, width: 390, height: 800 };

/** Simulates a keyboard that is 300 points high. Returns the elements that moved up or shrank to make room for it. */
export const openKeyboard = async () => {
  const frames = screen.container.queryAll(({ props }) => typeof props.onLayout === 'function');
  for (const frame of frames)
    await fireEvent(frame, 'layout', { nativeEvent: { layout: SCREEN }, persist: () => undefined });
  await act(async () => {
    const keyboard = { endCoordinates: { ...SCREEN, screenY: 500, height: 300 } };
    // Android has no event before the keyboard opens.
    if (isIOS()) DeviceEventEmitter.emit('keyboardWillShow', keyboard);
    DeviceEventEmitter.emit('keyboardDidShow', keyboard);
  });
  return screen.container.queryAll(({ props }) =>
    /"(paddingBottom|bottom)":300/.test(JSON.stringify(props.style)),
  );
};
