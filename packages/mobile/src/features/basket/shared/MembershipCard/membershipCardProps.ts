import type { BasketMode } from '@tolvik/common/basket/basketModes';
import type { StyleProp, ViewStyle } from 'react-native';
import type { User } from '@/data/session/user';

/** Props shared by the membership cards of all universes. */
export type MembershipCardProps = {
  /** The customer is a member, or wants to join with this booking. */
  isMembershipRequested: boolean;
  setIsMembershipRequested?: (isRequested: boolean) => void;
  openMembershipPaywall?: () => void;
  /** Shows the switch. */
  canSubscribeToMembership?: boolean;
  user?: User | null;
  /** The name of the route that shows the card. */
  screenName: string;
  mode: BasketMode;
  style?: StyleProp<ViewStyle>;
};
