import type { BasketMode } from '@tolvik/common/basket/basketModes';
import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import { formatMembershipPrice } from '@tolvik/common/pricing/formatMembershipPrice';
import type { CleaningPrices } from '@tolvik/common/pricing/types';
import { hasPaidMembership, hasRecurrentMembership } from '@/data/session/membership';
import type { User } from '@/data/session/user';
import type { ClubSentenceProps } from './clubSentenceProps';
import { NoMembershipYet } from './NoMembershipYet';
import { PaidMembership } from './PaidMembership';
import { RecurrentMembership } from './RecurrentMembership';

type MembershipCardContentProps = {
  user?: User | null;
  isMembershipRequested: boolean;
  cleaningPrestation: CleaningPrestation;
  prices: CleaningPrices;
  duration?: number | null;
  mode: BasketMode;
  getMoreInfoPress: () => void;
};

/** Per hour until the duration is chosen, then for the whole session. */
const getSaving = ({ membership }: CleaningPrices, duration?: number | null) =>
  duration
    ? formatPrice(membership.reduction)
    : formatPricePerHour(membership.hourlyPriceReduction, { precision: 0 });

export function MembershipCardContent({
  user,
  isMembershipRequested,
  cleaningPrestation,
  prices,
  duration,
  ...link
}: MembershipCardContentProps) {
  const sentence: ClubSentenceProps = {
    ...link,
    prestation: cleaningPrestation.title.toLowerCase(),
    isRecurring: cleaningPrestation.is_recurrent,
    saving: getSaving(prices, duration),
    pricePerMonth: formatMembershipPrice(),
  };
  if (hasPaidMembership(user)) return <PaidMembership {...sentence} />;
  if (hasRecurrentMembership(user)) return <RecurrentMembership {...sentence} />;
  return <NoMembershipYet {...sentence} isMembershipRequested={isMembershipRequested} />;
}
