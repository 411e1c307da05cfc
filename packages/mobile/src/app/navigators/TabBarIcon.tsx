import { memo } from 'react';
import { View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';

export const TabBarIcon = memo(function TabBarIcon({ focused, name }: { focused: boolean; name: IconName }) {
  return (
    <View style={{ paddingBottom: 20 }}>
      <Icon name={name} size={20} color={focused ? colors.ink100 : colors.ink50} />
    </View>
  );
});
