import { StyleSheet } from 'react-native';
import { NavigationItem } from '@/ui/layout/NavigationItem';
import { NavigationItemContent } from '@/ui/layout/NavigationItemContent';
import { NavigationItemIcon } from '@/ui/layout/NavigationItemIcon';
import { NavigationItemTitle } from '@/ui/layout/NavigationItemTitle';

const styles = StyleSheet.create({ row: { marginVertical: 10 } });

export const SubscriptionRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <NavigationItem label={label} onPress={onPress} style={styles.row}>
    <NavigationItemIcon name="settings" />
    <NavigationItemContent>
      <NavigationItemTitle>{label}</NavigationItemTitle>
    </NavigationItemContent>
  </NavigationItem>
);
