import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { User } from '@/data/session/user';
import { trackMembershipEvent } from '@/integrations/tracking/events/membership';
import { useIsSendingBooking } from '../payment/useSendBooking';
import { MembershipCardContainer, MembershipCardContentContainer, MembershipCardSwitch } from './cardParts';

const t = translate('basket.membership.card');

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

type MembershipCardFrameProps = Omit<MembershipCardProps, 'mode'> & {
  universeReference: string;
  renderContent: (getMoreInfoPress: () => void) => ReactNode;
};

/** Layout, switch and tracking of the membership card. The text depends on the universe. */
export function MembershipCardFrame({
  isMembershipRequested,
  setIsMembershipRequested,
  openMembershipPaywall,
  canSubscribeToMembership = false,
  user,
  screenName,
  universeReference,
  style,
  renderContent,
}: MembershipCardFrameProps) {
  const isSendingBooking = useIsSendingBooking();
  const track = (
    eventType: 'MembershipSwitchClick' | 'MoreDetailsMembershipClick',
    additionalData?: Record<string, unknown>,
  ) =>
    trackMembershipEvent({ eventType, currentScreen: screenName, user, universeReference, additionalData });

  // Read-only when no setter is passed.
  const hasSwitch = canSubscribeToMembership && setIsMembershipRequested !== undefined;
  const toggleMembership = () => {
    setIsMembershipRequested?.(!isMembershipRequested);
    track('MembershipSwitchClick', { turningOn: !isMembershipRequested });
  };
  const getMoreInfoPress = () => {
    if (!openMembershipPaywall || isSendingBooking) return;
    openMembershipPaywall();
    track('MoreDetailsMembershipClick');
  };

  return (
    <MembershipCardContainer hasSwitch={hasSwitch} style={style}>
      <MembershipCardContentContainer hasSwitch={hasSwitch}>
        {renderContent(getMoreInfoPress)}
      </MembershipCardContentContainer>
      {hasSwitch ? (
        <MembershipCardSwitch
          isChecked={isMembershipRequested}
          isDisabled={isSendingBooking}
          onChange={toggleMembership}
          accessibilityLabel={t('.more_info_link.tolvik_club')}
        />
      ) : null}
    </MembershipCardContainer>
  );
}
