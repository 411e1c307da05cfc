import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { CARD_RADIUS, Card } from './Card';
import { InViewportTracking } from './InViewportTracking';

type CardColors = {
  card: string;
  /** By default, the primary gradient. */
  gradient?: string;
  icon: string;
  text: string;
  nextIcon: string;
};

const HIGHLIGHT_CARD_COLORS_BY_TYPE: Record<'primary' | 'transparent', CardColors> = {
  primary: {
    card: colors.transparent,
    icon: colors.white100,
    text: colors.white100,
    nextIcon: colors.white100,
  },
  transparent: {
    card: colors.whiteAlpha50,
    gradient: colors.transparent,
    icon: colors.primary100,
    text: colors.ink100,
    nextIcon: colors.ink100,
  },
};

type HighlightCardProps = {
  content: string;
  type?: keyof typeof HIGHLIGHT_CARD_COLORS_BY_TYPE;
  iconName: IconName;
  /** Also the colour of the arrow. */
  iconColor?: string;
  onCardPress?: () => void;
  onCardVisible?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 20,
    borderRadius: CARD_RADIUS,
  },
  text: { flex: 1, paddingHorizontal: 10 },
});

/** A coloured card for an important message. */
export function HighlightCard({
  content,
  type = 'primary',
  iconName,
  iconColor,
  onCardPress,
  onCardVisible,
  accessibilityLabel,
  style,
}: HighlightCardProps) {
  const cardColors = HIGHLIGHT_CARD_COLORS_BY_TYPE[type];
  const strip = (
    <Gradient colors={cardColors.gradient} style={styles.strip}>
      <Icon name={iconName} size={25} color={iconColor ?? cardColors.icon} />
      <Text color={cardColors.text} style={styles.text}>
        {content}
      </Text>
      {onCardPress ? <Icon name="next" size={15} color={iconColor ?? cardColors.nextIcon} /> : null}
    </Gradient>
  );
  return (
    <Card accessibilityLabel={accessibilityLabel} color={cardColors.card} onPress={onCardPress} style={style}>
      {onCardVisible ? <InViewportTracking onVisible={onCardVisible}>{strip}</InViewportTracking> : strip}
    </Card>
  );
}
