import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { Text } from '@/ui/typography/Text';

/** Stands where a screen is not built yet: says which one, and what it was given. */
export function Placeholder() {
  const { name, params } = useRoute();
  return (
    <View style={{ flex: 1, padding: 20, gap: 10 }}>
      <Text.MDBold>{name}</Text.MDBold>
      {params ? <Text.SM>{JSON.stringify(params, null, 2)}</Text.SM> : null}
    </View>
  );
}
