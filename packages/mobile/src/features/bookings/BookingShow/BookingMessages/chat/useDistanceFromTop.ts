import { useCallback, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';

/** The distance between the top of the window and the view with the returned `ref`. */
export const useDistanceFromTop = () => {
  const ref = useRef<ViewInstance>(null);
  const [distanceFromTop, setDistanceFromTop] = useState(0);
  const onLayout = useCallback(() => {
    ref.current?.measureInWindow((_, y) => setDistanceFromTop(y));
  }, []);
  return { ref, onLayout, distanceFromTop };
};
