import { View } from 'react-native';
import { iconList } from '@/ui/icons/findIcon';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/typography/Text';

export const Icons = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }}>
    {[...iconList(), 'no-such-icon'].map((name) => (
      <View key={name} style={{ width: 74, alignItems: 'center', gap: 5 }}>
        <Icon name={name} size={28} />
        <Text.XXS centered>{name}</Text.XXS>
      </View>
    ))}
  </View>
);
