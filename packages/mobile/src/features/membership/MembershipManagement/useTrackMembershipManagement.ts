import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { trackMembershipEvent } from '@/integrations/tracking/events/membership';

type EventType = Parameters<typeof trackMembershipEvent>[0]['eventType'];

export const useTrackMembershipManagement = () => {
  const user = useAppSelector(getCurrentUser);
  return (eventType: EventType) =>
    trackMembershipEvent({ eventType, user, currentScreen: 'MembershipManagement' });
};
