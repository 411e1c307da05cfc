import type { BasketMode } from '@tolvik/common/basket/basketModes';
import type { AppointmentSelection } from '@tolvik/common/bookings/types';
import type { Promotion } from '@tolvik/common/pricing/types';
import type { ProChoice } from '@tolvik/common/pros/types';
import type { ReactNode } from 'react';
import type { User } from '@/data/session/user';
import type { MainStackRouteName } from '@/navigation/params';
import type { AddressProps } from './shared/Address/Address';

/** Props shared by the baskets of all universes. */
export type BasketViewProps = AddressProps & {
  appointment: AppointmentSelection;
  mode: BasketMode;
  proChoices: ProChoice[];
  promotion: Promotion;
  user?: User | null;
  /** Rendered below the basket. */
  children?: ReactNode;
};

/** Props of the baskets with member prices. */
export type MembershipProps = {
  /** The customer is a member, or wants to join with this booking. */
  hasMembership: boolean;
  shouldShowMembershipCard: boolean;
  canSubscribeToMembership?: boolean;
  setIsMembershipRequested?: (isRequested: boolean) => void;
  openMembershipPaywall?: () => void;
  screenName: MainStackRouteName;
};
