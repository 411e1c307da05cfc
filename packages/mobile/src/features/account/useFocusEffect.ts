import { useEffect } from 'react';
import { useMainStackNavigation } from '@/navigation/hooks';

type FocusListeners = { onDidFocus?: () => void; onDidBlur?: () => void };

/** Calls back when the screen gains or loses focus, as long as it is mounted. */
export const useFocusEffect = ({ onDidFocus, onDidBlur }: FocusListeners) => {
  const navigation = useMainStackNavigation();
  useEffect(
    () => (onDidFocus ? navigation.addListener('focus', onDidFocus) : undefined),
    [navigation, onDidFocus],
  );
  useEffect(
    () => (onDidBlur ? navigation.addListener('blur', onDidBlur) : undefined),
    [navigation, onDidBlur],
  );
};
