import type { BasketMode } from '@tolvik/common/basket/basketModes';
import type { StyleProp, ViewStyle } from 'react-native';
import type { User } from '@/data/session/user';

/** What every card of the club is given, whatever the universe. */
export type MembershipCardProps = {
  /** The customer is a member, or wants to be one. */
  isMembershipRequested: boolean;
  setIsMembershipRequested?: (isRequested: boolean) => void;
  openMembershipPaywall?: () => void;
  /** Offers the switch. */
  canSubscribeToMembership?: boolean;
  user?: User | null;
  /** The name of the route that shows the card. */
  screenName: string;
  mode: BasketMode;
  style?: StyleProp<ViewStyle>;
};
