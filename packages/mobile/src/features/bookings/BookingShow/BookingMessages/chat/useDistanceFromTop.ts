import { useCallback, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';

/** How far a view begins below the upper edge of the phone, whatever headers and tabs lie above it. */
export const useDistanceFromTop = () => {
  const ref = useRef<ViewInstance>(null);
  const [distanceFromTop, setDistanceFromTop] = useState(0);
  const onLayout = useCallback(() => {
    ref.current?.measureInWindow((_, y) => setDistanceFromTop(y));
  }, []);
  return { ref, onLayout, distanceFromTop };
};
