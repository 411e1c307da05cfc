import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isIOS } from '@/data/config/device';

/** Android tells of the keyboard only once it has moved. */
const getEvents = () =>
  isIOS()
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Follows the keyboard where the step has something to type. */
export const useKeyboardVisible = (isFollowed: boolean) => {
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!isFollowed) return;
    const [show, hide] = getEvents();
    const listeners = [
      Keyboard.addListener(show, () => setIsVisible(true)),
      Keyboard.addListener(hide, () => setIsVisible(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [isFollowed]);

  return isVisible;
};
