import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { formatMembershipPrice } from '@tolvik/common/pricing/formatMembershipPrice';
import type { Translate } from '@tolvik/common/texts/translate';
import { MembershipCardTextContainer, Saving } from './cardParts';
import { MoreInfoLink } from './MoreInfoLink';

type MembershipOfferProps = {
  texts: Translate<
    | `basket.membership.card.money_saved_${'with' | 'without'}_services.${'with_requested' | 'without'}_membership`
    | `basket.membership.card.recurring.no_membership_yet.spot_cleaning.${'subscribed' | 'not_subscribed'}`
  >;
  saving: string;
  /** The customer wants to join with this booking. */
  isRequested: boolean;
  mode: BasketMode;
  getMoreInfoPress: () => void;
};

/** The savings as a member, and the price of the membership. */
export const MembershipOffer = ({ texts, saving, isRequested, ...link }: MembershipOfferProps) => (
  <MembershipCardTextContainer>
    {isRequested ? texts('basket.membership.card.reductions.happy') : null}
    {texts('.text_1')}
    <Saving>{saving}</Saving>
    {texts('.text_2')}
    <MoreInfoLink {...link} withTheWord />
    {texts('.text_3', { pricePerMonth: formatMembershipPrice() })}
  </MembershipCardTextContainer>
);
