import { StyleSheet } from 'react-native';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { trackMembershipEvent } from '@/integrations/tracking/events/membership';
import { NavigationRow } from '@/ui/layout/NavigationRow';

type EventType = Parameters<typeof trackMembershipEvent>[0]['eventType'];

export const useTrackMembershipManagement = () => {
  const user = useAppSelector(getCurrentUser);
  return (eventType: EventType) =>
    trackMembershipEvent({ eventType, user, currentScreen: 'MembershipManagement' });
};

const styles = StyleSheet.create({ row: { marginVertical: 10 } });

export const SubscriptionRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <NavigationRow iconName="settings" onPress={onPress} style={styles.row}>
    {label}
  </NavigationRow>
);
