import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/**
 * Returns a function to call when a response arrives. It tells whether the screen is still mounted and focused:
 * meanwhile, a push notification may have opened another screen or another booking.
 */
export const useIsStillFocused = () => {
  const navigation = useNavigation();
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current && navigation.isFocused(), [navigation]);
};
