import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { formatMembershipPrice } from '@tolvik/common/pricing/formatMembershipPrice';
import { type Translate, translate } from '@tolvik/common/texts/translate';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { MembershipCardTextContainer, Saving } from './cardParts';

const t = translate('basket.membership.card.more_info_link');

type MoreInfoLinkProps = {
  getMoreInfoPress: () => void;
  mode: BasketMode;
  /** Shows "the Tolvik Club" instead of "Tolvik Club". */
  withTheWord?: boolean;
};

/** The name of the club; in a new booking, a link to the membership paywall. */
export function MoreInfoLink({ getMoreInfoPress, mode, withTheWord = false }: MoreInfoLinkProps) {
  const name = t(withTheWord ? '.the_tolvik_club' : '.tolvik_club');
  if (mode !== 'creation') return name;
  return (
    <InlineButton size="sm" onPress={getMoreInfoPress}>
      {name}
    </InlineButton>
  );
}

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
