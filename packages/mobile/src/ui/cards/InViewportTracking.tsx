import { type ComponentRef, memo, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, View } from 'react-native';

const CHECK_INTERVAL_MS = 500;

const isInside = (middle: number, length: number) => middle >= 0 && middle <= length;

type InViewportTrackingProps = { children?: ReactNode; onVisible: () => void };

/** Calls `onVisible` each time the centre of its content comes into the window. */
export const InViewportTracking = memo(function InViewportTracking({
  children,
  onVisible,
}: InViewportTrackingProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const reportVisible = useEffectEvent(onVisible);

  // React Native has no event for a view that becomes visible: measure its position at intervals.
  useEffect(() => {
    let wasVisible = false;
    const check = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        const window = Dimensions.get('window');
        const isVisible =
          height > 0 && isInside(x + width / 2, window.width) && isInside(y + height / 2, window.height);
        if (isVisible && !wasVisible) reportVisible();
        wasVisible = isVisible;
      });
    const timer = setInterval(check, CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <View ref={view} collapsable={false} testID="visibility-sensor">
      {children}
    </View>
  );
});
