import { Animated, Easing, StyleSheet } from 'react-native';
import { useTimingAnimation } from '@/ui/animation/useTimingAnimation';
import { Icon } from '@/ui/icons/Icon';

export const TOGGLE_ICON_SIZE = 12;
const ROTATION_MS = 300;

const styles = StyleSheet.create({ chevron: { position: 'absolute', top: 3, right: 0 } });

/** Points down while the accordion is closed, and up while it is open. */
export function AccordionChevron({ isOpen }: { isOpen: boolean }) {
  const target = isOpen ? 1 : 0;
  const rotation = useTimingAnimation(target, { from: target, duration: ROTATION_MS, easing: Easing.linear });
  const rotate = rotation.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={[styles.chevron, { transform: [{ rotate }] }]}>
      <Icon name="chevron-down" size={TOGGLE_ICON_SIZE} />
    </Animated.View>
  );
}
