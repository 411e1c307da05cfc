import { Children, Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/core/config/device';
import { SWITCH_WIDTH, Switch } from '@/ui/choices/Switch';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const MEMBERSHIP_CARD_VERTICAL_PADDING = 15;
/** Above the basket, a larger card would hide the services. */
const MAX_SCALE = 1.3;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.pink20,
    borderRadius: 12,
    paddingVertical: MEMBERSHIP_CARD_VERTICAL_PADDING,
    paddingHorizontal: 20,
  },
  cardWithSwitch: { paddingRight: 30 },
  content: { flexDirection: 'row', flexWrap: 'wrap', width: '100%' },
  contentBesideSwitch: { width: '85%', flexShrink: 1, marginRight: 10 },
  // The same distance from the edge as the text on the left, on narrow phones too.
  switch: { width: '15%', minWidth: SWITCH_WIDTH, marginRight: -10 },
  // No fixed line height: the parts of the text have different font sizes.
  text: { lineHeight: 0, paddingTop: isIOS() ? 2 : 10 },
});

type ContainerProps = { hasSwitch?: boolean; style?: StyleProp<ViewStyle>; children?: ReactNode };

export const MembershipCardContainer = ({ hasSwitch = false, style, children }: ContainerProps) => (
  <View style={[styles.card, hasSwitch && styles.cardWithSwitch, style]}>{children}</View>
);

export const MembershipCardContentContainer = ({ hasSwitch = false, children }: ContainerProps) => (
  <View style={[styles.content, hasSwitch && styles.contentBesideSwitch]}>{children}</View>
);

type SwitchProps = {
  isChecked: boolean;
  isDisabled: boolean;
  onChange: () => void;
  accessibilityLabel: string;
};

export const MembershipCardSwitch = (props: SwitchProps) => (
  <Switch {...props} variant="pink" style={styles.switch} />
);

const isEndOfSentence = (part: ReactNode) => typeof part === 'string' && part.startsWith('.');

/** Joins the parts of a sentence with spaces. */
export const MembershipCardTextContainer = ({ children }: { children: ReactNode }) => (
  <Text.SMMedium maxFontSizeMultiplier={MAX_SCALE} style={styles.text}>
    {Children.toArray(children).map((part, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a sentence have no id.
      <Fragment key={index}>
        {index > 0 && !isEndOfSentence(part) ? ' ' : null}
        {typeof part === 'string' ? <Text.SMMedium>{part}</Text.SMMedium> : part}
      </Fragment>
    ))}
  </Text.SMMedium>
);

export const Saving = ({ children }: { children: string }) => (
  <Title color={colors.pink120} maxFontSizeMultiplier={MAX_SCALE}>
    {children}
  </Title>
);

export const Emphasis = ({ children }: { children: string }) => (
  <Text.SMBold color={colors.pink120}>{children}</Text.SMBold>
);
