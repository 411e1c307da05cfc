import { translate } from '@tolvik/common/texts/translate';
import { MembershipOffer } from '../MembershipOffer';
import type { ClubSentenceProps } from './clubSentenceProps';
import { FreeMembership } from './FreeMembership';

const SCOPE = 'basket.membership.card.recurring.no_membership_yet';
const t = translate(SCOPE);
const subscribed = translate(`${SCOPE}.spot_cleaning.subscribed`);
const notSubscribed = translate(`${SCOPE}.spot_cleaning.not_subscribed`);

type NoMembershipYetProps = ClubSentenceProps & { isMembershipRequested: boolean };

export const NoMembershipYet = ({
  isRecurring,
  isMembershipRequested,
  saving,
  mode,
  getMoreInfoPress,
  ...sentence
}: NoMembershipYetProps) =>
  isRecurring ? (
    <FreeMembership texts={t} mode={mode} getMoreInfoPress={getMoreInfoPress} {...sentence} />
  ) : (
    <MembershipOffer
      texts={isMembershipRequested ? subscribed : notSubscribed}
      saving={saving}
      isRequested={isMembershipRequested}
      mode={mode}
      getMoreInfoPress={getMoreInfoPress}
    />
  );
