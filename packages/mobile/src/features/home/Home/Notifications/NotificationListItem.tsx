import { StyleSheet, View } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { type ColorName, colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

type NotificationListItemProps<Item> = {
  item: Item;
  icon: IconName;
  color: ColorName;
  title: string;
  content: string;
  onPress: (item: Item) => void;
};

const BADGE_SIZE = 40;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 20 },
  badge: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 15,
  },
  texts: { flex: 1 },
  arrow: { width: 15, alignItems: 'flex-end' },
});

export const NotificationListItem = <Item,>({
  item,
  icon,
  color,
  title,
  content,
  onPress,
}: NotificationListItemProps<Item>) => (
  <View role="listitem">
    <Press
      role="button"
      aria-label={title}
      accessibilityHint={content}
      onPress={() => onPress(item)}
      style={styles.row}
    >
      <View style={[styles.badge, { backgroundColor: colors[color] }]}>
        <Icon name={icon} size={20} color={colors.white100} />
      </View>
      <View style={styles.texts}>
        <Text.MDBold>{title}</Text.MDBold>
        <Text.MD numberOfLines={3}>{content}</Text.MD>
      </View>
      <View style={styles.arrow}>
        <Icon name="next" size={10} />
      </View>
    </Press>
  </View>
);
