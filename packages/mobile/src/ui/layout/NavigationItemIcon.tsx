import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';

type NavigationItemIconProps = {
  name: IconName;
  size?: number;
  color?: string;
  backgroundColor?: string;
  isRound?: boolean;
};

const styles = StyleSheet.create({
  round: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});

export const roundIconStyle = styles.round;

export const NavigationItemIcon = ({
  name,
  size = 16,
  color = colors.primary100,
  backgroundColor,
  isRound = false,
}: NavigationItemIconProps) => (
  <View style={[{ backgroundColor }, isRound && roundIconStyle]} testID="navigation-item-icon">
    <Icon name={name} size={size} color={color} />
  </View>
);
