import { useEffect } from 'react';
import { useCounter } from '@/data/hooks/useCounter';
import { useMainStackNavigation } from '@/navigation/hooks';

const PRESSES = 7;

/** Opens the hidden diagnostic screen after seven presses, a gesture that support can explain to a customer. */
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
