import { COUNTRIES } from '@tolvik/common/country';
import { Text } from 'react-native';
import { settings } from '@/data/config/settings';

export function App() {
  return (
    <Text>
      {COUNTRIES.FR}
      {settings.APP_AGENT}
    </Text>
  );
}
