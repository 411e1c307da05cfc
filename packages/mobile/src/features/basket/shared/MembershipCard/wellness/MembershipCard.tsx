import { hasPrestations } from '@tolvik/common/catalogue/basketContent';
import type { BasketContent, Universe } from '@tolvik/common/catalogue/types';
import { formatPrice } from '@tolvik/common/format/prices';
import { formatPercentage } from '@tolvik/common/format/quantities';
import { MEMBERSHIP_REDUCTIONS_PERCENTAGE } from '@tolvik/common/pricing/clubPrices';
import type { WellnessPrices } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { MembershipCardFrame, type MembershipCardProps } from '../MembershipCardFrame';
import { MembershipOffer } from '../MembershipOffer';
import { MemberSaving } from './MemberSaving';

type WellnessMembershipCardProps = MembershipCardProps & {
  universe: Universe;
  basketContent: BasketContent;
  prices: WellnessPrices;
};

/** The savings on this basket, or the general discount while the basket is empty. */
export function MembershipCard({
  mode,
  universe,
  basketContent,
  prices,
  ...card
}: WellnessMembershipCardProps) {
  const { user, isMembershipRequested } = card;
  const isFilled = hasPrestations(basketContent);
  const saving = isFilled
    ? formatPrice(prices.membership.reduction)
    : formatPercentage(MEMBERSHIP_REDUCTIONS_PERCENTAGE);
  // An existing booking keeps its member prices, even if the membership has ended.
  const isMember = mode === 'creation' ? Boolean(user?.membership) : isMembershipRequested;
  const scope = `basket.membership.card.money_saved_${isFilled ? 'with' : 'without'}_services` as const;

  const renderContent = (getMoreInfoPress: () => void) =>
    isMember ? (
      <MemberSaving isFilled={isFilled} saving={saving} />
    ) : (
      <MembershipOffer
        texts={translate(`${scope}.${isMembershipRequested ? 'with_requested' : 'without'}_membership`)}
        saving={saving}
        isRequested={isMembershipRequested}
        mode={mode}
        getMoreInfoPress={getMoreInfoPress}
      />
    );
  return (
    <MembershipCardFrame {...card} universeReference={universe.reference} renderContent={renderContent} />
  );
}
