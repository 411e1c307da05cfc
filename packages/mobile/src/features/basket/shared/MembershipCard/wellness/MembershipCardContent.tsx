import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { hasPrestations } from '@tolvik/common/catalogue/basketContent';
import type { BasketContent } from '@tolvik/common/catalogue/types';
import { formatPrice } from '@tolvik/common/format/prices';
import { formatPercentage } from '@tolvik/common/format/quantities';
import { MEMBERSHIP_REDUCTIONS_PERCENTAGE } from '@tolvik/common/pricing/clubPrices';
import type { WellnessPrices } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import type { User } from '@/data/session/user';
import { MembershipOffer } from '../MembershipOffer';
import { MemberSaving } from './MemberSaving';

type MembershipCardContentProps = {
  user?: User | null;
  isMembershipRequested: boolean;
  basketContent: BasketContent;
  prices: WellnessPrices;
  mode: BasketMode;
  getMoreInfoPress: () => void;
};

/** The savings on this basket, or the general discount while the basket is empty. */
export function MembershipCardContent({
  user,
  isMembershipRequested,
  basketContent,
  prices,
  mode,
  getMoreInfoPress,
}: MembershipCardContentProps) {
  const isFilled = hasPrestations(basketContent);
  const saving = isFilled
    ? formatPrice(prices.membership.reduction)
    : formatPercentage(MEMBERSHIP_REDUCTIONS_PERCENTAGE);
  // An existing booking keeps its member prices, even if the membership has ended.
  const isMember = mode === 'creation' ? Boolean(user?.membership) : isMembershipRequested;
  if (isMember) return <MemberSaving isFilled={isFilled} saving={saving} />;

  const scope = `basket.membership.card.money_saved_${isFilled ? 'with' : 'without'}_services` as const;
  return (
    <MembershipOffer
      texts={translate(`${scope}.${isMembershipRequested ? 'with_requested' : 'without'}_membership`)}
      saving={saving}
      isRequested={isMembershipRequested}
      mode={mode}
      getMoreInfoPress={getMoreInfoPress}
    />
  );
}
