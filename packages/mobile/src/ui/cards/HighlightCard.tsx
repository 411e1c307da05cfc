import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NOOP } from '@/core/config/noop';
import { Gradient } from '@/ui/buttons/Gradient';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text } from '@/ui/typography/Text';
import { CARD_RADIUS, Card } from './Card';
import { getHighlightCardColors, type HighlightCardType } from './highlightCardColors';
import { InViewportTracking } from './InViewportTracking';

type HighlightCardProps = {
  content: string;
  type?: HighlightCardType;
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
  onCardVisible = NOOP,
  accessibilityLabel,
  style,
}: HighlightCardProps) {
  const cardColors = getHighlightCardColors(type);
  return (
    <Card accessibilityLabel={accessibilityLabel} color={cardColors.card} onPress={onCardPress} style={style}>
      <InViewportTracking onVisible={onCardVisible}>
        <Gradient colors={cardColors.gradient} style={styles.strip}>
          <Icon name={iconName} size={25} color={iconColor ?? cardColors.icon} />
          <Text color={cardColors.text} style={styles.text}>
            {content}
          </Text>
          {onCardPress ? <Icon name="next" size={15} color={iconColor ?? cardColors.nextIcon} /> : null}
        </Gradient>
      </InViewportTracking>
    </Card>
  );
}
