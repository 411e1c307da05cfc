import { View } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { colors } from '@/ui/tokens/colors';
import { gradientValues } from '@/ui/tokens/gradients';
import { boxShadow } from '@/ui/tokens/shadows';
import { Text } from '@/ui/typography/Text';

export const Colors = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }}>
    {Object.entries(colors).map(([name, color]) => (
      <View key={name} style={{ width: 80 }}>
        <View style={{ height: 40, borderRadius: 8, backgroundColor: color }} />
        <Text.XS>{name}</Text.XS>
      </View>
    ))}
    {Object.entries(gradientValues.colors).map(([name, stops]) => (
      <Gradient
        key={name}
        colors={stops}
        style={{ width: '100%', height: 60, borderRadius: 12, padding: 10 }}
      >
        <Text>{name}</Text>
      </Gradient>
    ))}
    {Object.entries(boxShadow).map(([name, shadow]) => (
      <View key={name} style={[{ padding: 20, borderRadius: 12, backgroundColor: colors.white100 }, shadow]}>
        <Text>{name}</Text>
      </View>
    ))}
  </View>
);
