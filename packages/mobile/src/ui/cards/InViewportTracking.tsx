import { memo, type ReactNode, useRef } from 'react';
import { VisibilitySensor } from './VisibilitySensor';

type InViewportTrackingProps = { children?: ReactNode; onVisible: () => void };

/** Calls `onVisible` each time its content comes into view. */
export const InViewportTracking = memo(function InViewportTracking({
  children,
  onVisible,
}: InViewportTrackingProps) {
  const wasVisible = useRef(false);
  return (
    <VisibilitySensor
      onChange={(isVisible) => {
        if (isVisible && !wasVisible.current) onVisible();
        wasVisible.current = isVisible;
      }}
    >
      {children}
    </VisibilitySensor>
  );
});
