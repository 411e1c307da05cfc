import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { isSmallDevice } from '@/core/config/device';
import { colors } from '@/ui/tokens/colors';
import { fontMaker } from '@/ui/tokens/fonts';

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white100, elevation: 0, shadowOpacity: 0, borderBottomWidth: 0 },
  title: {
    ...fontMaker({ family: 'WorkSans', weight: 'extraBold' }),
    fontSize: 20,
    lineHeight: 20,
    // The line height is too small for letters such as "g": without padding, their lower part is cut off.
    paddingVertical: 4,
    textAlign: 'center',
    color: colors.ink100,
  },
});

/** The height of the header is fixed, so its texts can't grow as much as others. */
export const HEADER_MAX_TEXT_SCALE = isSmallDevice() ? 1.1 : 1.3;

type HeaderOptions = Pick<
  StackNavigationOptions,
  | 'headerBackButtonDisplayMode'
  | 'headerStyle'
  | 'headerShadowVisible'
  | 'headerTitleAlign'
  | 'headerTitleAllowFontScaling'
  | 'headerTitleStyle'
  | 'title'
> & { headerTitle?: () => null };

export const headerStyle = {
  headerStyle: styles.header,
  headerShadowVisible: false,
  headerTitleAlign: 'center',
} as const satisfies HeaderOptions;

/** A white header with a centred title, or with no title. */
export const getStandardHeaderOptions = ({ title }: { title?: string }): HeaderOptions => ({
  ...headerStyle,
  headerTitleStyle: styles.title,
  headerTitleAllowFontScaling: false,
  // The back button has no label here. By default, iOS reserves space for one and cuts off titles on narrow phones.
  headerBackButtonDisplayMode: 'minimal',
  ...(title ? { title } : { headerTitle: () => null }),
});
