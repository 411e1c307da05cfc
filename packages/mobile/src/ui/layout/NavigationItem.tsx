import { translate } from '@tolvik/common/texts/translate';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press, type PressProps } from '@/ui/buttons/Press';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import type { StandardTextProps } from '@/ui/typography/StandardText';
import { Text } from '@/ui/typography/Text';

const t = translate('base');

const ARROWS = {
  next: { color: colors.ink100, size: 12 },
  to: { color: colors.primary100, size: 20 },
};

type NavigationItemProps = Omit<PressProps, 'children' | 'disabled' | 'style'> & {
  children?: ReactNode;
  /** What a screen reader says in place of the texts of the row. */
  label?: string;
  disabled?: boolean;
  arrow?: keyof typeof ARROWS | false;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 20 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  arrow: { marginLeft: 10 },
  roundIcon: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  column: { flexShrink: 1, alignItems: 'flex-start', marginLeft: 15 },
  nearIcon: { marginLeft: 10 },
  sticker: {
    paddingVertical: 1,
    paddingHorizontal: 4,
    backgroundColor: colors.info100,
    zIndex: 1,
    elevation: 1,
    transform: [{ rotate: '-6deg' }],
  },
});

/** A row of a menu that opens another screen or page. */
export const NavigationItem = memo(function NavigationItem({
  children,
  label,
  disabled = false,
  arrow = 'next',
  feedbackMode = 'darkBackground',
  style,
  ...others
}: NavigationItemProps) {
  return (
    <Press
      role="button"
      aria-label={label}
      disabled={disabled}
      feedbackMode={feedbackMode}
      style={[styles.row, style]}
      {...others}
    >
      <View style={styles.content}>{children}</View>
      {arrow && !disabled ? <Icon name={arrow} {...ARROWS[arrow]} style={styles.arrow} /> : null}
    </Press>
  );
});

type NavigationItemIconProps = {
  name: IconName;
  size?: number;
  color?: string;
  backgroundColor?: string;
  isRound?: boolean;
};

export const NavigationItemIcon = ({
  name,
  size = 16,
  color = colors.primary100,
  backgroundColor,
  isRound = false,
}: NavigationItemIconProps) => (
  <View style={[{ backgroundColor }, isRound && styles.roundIcon]} testID="navigation-item-icon">
    <Icon name={name} size={size} color={color} />
  </View>
);

const NewItemSticker = () => (
  <View style={styles.sticker}>
    <Text.XSBold color={colors.white100}>{t('.new')}</Text.XSBold>
  </View>
);

type NavigationItemContentProps = { children?: ReactNode; isNew?: boolean; hasSmallIconGap?: boolean };

/** The title and the subtitle of a row. */
export const NavigationItemContent = ({
  children,
  isNew = false,
  hasSmallIconGap = false,
}: NavigationItemContentProps) => (
  <View style={styles.texts}>
    <View style={[styles.column, hasSmallIconGap && styles.nearIcon]}>{children}</View>
    {isNew ? <NewItemSticker /> : null}
  </View>
);

export const NavigationItemTitle = Text.MDBold;

type NavigationItemContentSubtitleProps = StandardTextProps & { level?: 1 | 2 };

export const NavigationItemContentSubtitle = ({
  level = 1,
  ...others
}: NavigationItemContentSubtitleProps) => (level === 2 ? <Text.SM {...others} /> : <Text.MD {...others} />);
