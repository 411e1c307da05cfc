import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, View } from 'react-native';

const CHECK_INTERVAL_MS = 500;

type VisibilitySensorProps = { children?: ReactNode; onChange: (isVisible: boolean) => void };

/** Calls `onChange` when the centre of its content enters or leaves the window. */
export function VisibilitySensor({ children, onChange }: VisibilitySensorProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const reportChange = useEffectEvent(onChange);

  // React Native has no event for a view that becomes visible: measure its position at intervals.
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
        reportChange(isVisible);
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
