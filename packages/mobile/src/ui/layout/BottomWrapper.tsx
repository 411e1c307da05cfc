import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withOpacity } from '@/ui/tokens/colorFunctions';
import { colors } from '@/ui/tokens/colors';

/** Let the content above the panel extend this far behind it, so that it shows at the round corners. */
export const BOTTOM_WRAPPER_BORDER_RADIUS = 30;
const SHADOW_DISTANCE = 15;

type BottomWrapperProps = {
  children?: ReactNode;
  hasPadding?: boolean;
  /** Adds padding for the safe area at the bottom of the phone. */
  hasSafeAreaInsets?: boolean;
  /** Covers the bottom of the screen's content instead of following it. */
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
