import { COUNTRIES } from '@tolvik/common/country';
import { Text } from 'react-native';

export function App() {
  return <Text>{COUNTRIES.FR}</Text>;
}
