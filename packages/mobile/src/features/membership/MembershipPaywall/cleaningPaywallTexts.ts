import { formatPrice, formatPricePerHour } from '@tolvik/common/format/prices';
import type { CleaningPrices } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { hasPaidMembership, hasRecurrentMembership } from '@/data/session/membership';
import type { User } from '@/data/session/user';

const t = translate('modals.membership_paywall');

type Offer = { isFree: boolean; prices: CleaningPrices; duration?: number | null };

/** Shows the saving per hour until the customer has chosen a duration. */
export const getCleaningTitle = ({ isFree, prices, duration }: Offer) => {
  if (isFree) return t('.title.for_free');
  const { reduction, hourlyPriceReduction } = prices.membership;
  return t('.title.with_membership_reduction', {
    reduction:
      reduction && duration
        ? formatPrice(reduction)
        : formatPricePerHour(hourlyPriceReduction, { precision: 0 }),
  });
};

export const getCleaningSubtitle = ({
  user,
  isRecurringCleaning,
}: {
  user?: User;
  isRecurringCleaning: boolean;
}) => {
  if (hasPaidMembership(user)) return t('.subtitle.paid_membership');
  return isRecurringCleaning || hasRecurrentMembership(user) ? t('.subtitle.recurring') : undefined;
};
