import { useEffect } from 'react';
import { useCounter } from '@/data/hooks/useCounter';
import { useMainStackNavigation } from '@/navigation/hooks';

const PRESSES = 7;

/** No customer opens it by accident, yet whoever helps them can say how. */
export const useDiagnosticShortcut = () => {
  const navigation = useMainStackNavigation();
  const { value, increment, reset } = useCounter();

  useEffect(() => {
    if (value < PRESSES) return;
    reset();
    navigation.navigate('Diagnostic');
  }, [value, reset, navigation]);

  return increment;
};
