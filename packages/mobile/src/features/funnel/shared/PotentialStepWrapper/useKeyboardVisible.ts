import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isIOS } from '@/core/config/device';

/** Android only sends events after the keyboard has opened or closed. */
const getEvents = () =>
  isIOS()
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Whether the keyboard is open. Always false if `isEnabled` is false. */
export const useKeyboardVisible = (isEnabled: boolean) => {
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!isEnabled) return;
    const [show, hide] = getEvents();
    const listeners = [
      Keyboard.addListener(show, () => setIsVisible(true)),
      Keyboard.addListener(hide, () => setIsVisible(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [isEnabled]);

  return isVisible;
};
