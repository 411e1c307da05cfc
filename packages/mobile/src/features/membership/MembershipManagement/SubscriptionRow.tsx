import { StyleSheet } from 'react-native';
import { NavigationRow } from '@/ui/layout/NavigationRow';

const styles = StyleSheet.create({ row: { marginVertical: 10 } });

export const SubscriptionRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <NavigationRow iconName="settings" onPress={onPress} style={styles.row}>
    {label}
  </NavigationRow>
);
