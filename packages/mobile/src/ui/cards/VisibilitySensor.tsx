import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, View } from 'react-native';

const CHECK_INTERVAL_MS = 500;

type VisibilitySensorProps = { children?: ReactNode; onChange: (isVisible: boolean) => void };

/** Tells when at least half of its content comes inside the window, and when it no longer is. */
export function VisibilitySensor({ children, onChange }: VisibilitySensorProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const report = useEffectEvent(onChange);

  // No event tells that a view was scrolled into sight, so it is measured now and then.
  useEffect(() => {
    let wasVisible: boolean | undefined;
    const check = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        const window = Dimensions.get('window');
        const isInside = (middle: number, length: number) => middle >= 0 && middle <= length;
        const isVisible =
          height > 0 && isInside(x + width / 2, window.width) && isInside(y + height / 2, window.height);
        if (isVisible === wasVisible) return;
        wasVisible = isVisible;
        report(isVisible);
      });
    const timer = setInterval(check, CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <View ref={view} collapsable={false} testID="visibility-sensor">
      {children}
    </View>
  );
}
