import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NOOP } from '@/data/config/noop';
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

/** One piece of news or advice that stands out from the screen. */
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
  const look = getHighlightCardColors(type);
  return (
    <Card accessibilityLabel={accessibilityLabel} color={look.card} onPress={onCardPress} style={style}>
      <InViewportTracking onVisible={onCardVisible}>
        <Gradient colors={look.gradient} style={styles.strip}>
          <Icon name={iconName} size={25} color={iconColor ?? look.icon} />
          <Text color={look.text} style={styles.text}>
            {content}
          </Text>
          {onCardPress ? <Icon name="next" size={15} color={iconColor ?? look.nextIcon} /> : null}
        </Gradient>
      </InViewportTracking>
    </Card>
  );
}
