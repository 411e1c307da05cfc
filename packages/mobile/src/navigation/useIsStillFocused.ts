import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/**
 * Tells, once an answer is there, whether the customer still looks at what asked for it: a push may have brought
 * another screen, or another booking, in front.
 */
export const useIsStillFocused = () => {
  const navigation = useNavigation();
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return useCallback(() => isThere.current && navigation.isFocused(), [navigation]);
};
