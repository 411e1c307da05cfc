import { useEffect } from 'react';
import { useMainStackNavigation } from '@/navigation/hooks';

type FocusListeners = { onDidFocus?: () => void; onDidBlur?: () => void };

/** Says when the customer comes to the screen and leaves it, as long as it stays open. */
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
