import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withOpacity } from '@/ui/tokens/colorFunctions';
import { colors } from '@/ui/tokens/colors';

/** Content that scrolls above the panel runs on under its corners by this much. */
export const BOTTOM_WRAPPER_BORDER_RADIUS = 30;
const SHADOW_DISTANCE = 15;

type BottomWrapperProps = {
  children?: ReactNode;
  hasPadding?: boolean;
  /** Keeps the content above the phone's own bar at the bottom. */
  hasSafeAreaInsets?: boolean;
  /** Lies over the content of the screen instead of under it. */
  isAbsolute?: boolean;
};

const styles = StyleSheet.create({
  panel: {
    backgroundColor: colors.white100,
    borderTopLeftRadius: BOTTOM_WRAPPER_BORDER_RADIUS,
    borderTopRightRadius: BOTTOM_WRAPPER_BORDER_RADIUS,
    boxShadow: `0px 0px ${SHADOW_DISTANCE}px ${withOpacity(colors.ink120, 0.04)}`,
  },
  padded: { paddingVertical: 10, paddingHorizontal: 15 },
  absolute: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});

/** The panel at the bottom of a screen that holds its main buttons. */
export function BottomWrapper({
  children,
  hasPadding = true,
  hasSafeAreaInsets = true,
  isAbsolute = false,
}: BottomWrapperProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.panel,
        hasPadding && styles.padded,
        isAbsolute && styles.absolute,
        hasSafeAreaInsets && bottom > 0 && { paddingBottom: bottom },
      ]}
    >
      {children}
    </View>
  );
}
