import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import { formatMembershipPrice } from '@tolvik/common/pricing/formatMembershipPrice';
import type { CleaningPrices } from '@tolvik/common/pricing/types';
import { hasPaidMembership, hasRecurrentMembership } from '@/data/session/membership';
import { MembershipCardFrame, type MembershipCardProps } from '../MembershipCardFrame';
import {
  type ClubSentenceProps,
  NoMembershipYet,
  PaidMembership,
  RecurrentMembership,
} from './clubSentences';

/** Per hour until the duration is chosen, then for the whole session. */
const getSaving = ({ membership }: CleaningPrices, duration?: number | null) =>
  duration
    ? formatPrice(membership.reduction)
    : formatPricePerHour(membership.hourlyPriceReduction, { precision: 0 });

type CleaningMembershipCardProps = MembershipCardProps & {
  prices: CleaningPrices;
  duration?: number | null;
  cleaningPrestation: CleaningPrestation;
};

export function MembershipCard({
  mode,
  prices,
  duration,
  cleaningPrestation,
  ...card
}: CleaningMembershipCardProps) {
  const { user, isMembershipRequested } = card;
  const renderContent = (getMoreInfoPress: () => void) => {
    const sentence: ClubSentenceProps = {
      mode,
      getMoreInfoPress,
      prestation: cleaningPrestation.title.toLowerCase(),
      isRecurring: cleaningPrestation.is_recurrent,
      saving: getSaving(prices, duration),
      pricePerMonth: formatMembershipPrice(),
    };
    if (hasPaidMembership(user)) return <PaidMembership {...sentence} />;
    if (hasRecurrentMembership(user)) return <RecurrentMembership {...sentence} />;
    return <NoMembershipYet {...sentence} isMembershipRequested={isMembershipRequested} />;
  };
  return <MembershipCardFrame {...card} universeReference="cleaning" renderContent={renderContent} />;
}
