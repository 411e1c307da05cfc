import { translate } from '@tolvik/common/texts/translate';
import { OfferedMembership } from '../OfferedMembership';
import type { ClubSentenceProps } from './clubSentence';
import { GivenMembership } from './GivenMembership';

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
    <GivenMembership texts={t} mode={mode} getMoreInfoPress={getMoreInfoPress} {...sentence} />
  ) : (
    <OfferedMembership
      texts={isMembershipRequested ? subscribed : notSubscribed}
      saving={saving}
      isRequested={isMembershipRequested}
      mode={mode}
      getMoreInfoPress={getMoreInfoPress}
    />
  );
