import { formatPrice } from '@tolvik/common/format/prices';
import { formatMembershipPrice } from '@tolvik/common/pricing/formatMembershipPrice';
import { translate } from '@tolvik/common/texts/translate';
import {
  Emphasis,
  MembershipCardContainer,
  MembershipCardContentContainer,
  MembershipCardTextContainer,
} from '@/features/basket/shared/MembershipCard/cardParts';
import { MemberSaving } from '@/features/basket/shared/MembershipCard/cleaning/MemberSaving';
import type { PricedCleaningBooking } from './priceCleaningBooking';

const t = translate('basket.membership.card.recurring.after_booking');

type MembershipCardProps = Pick<PricedCleaningBooking, 'cleaningPrestation' | 'prices'>;

/** Shows what the club brings with this booking: a free membership, or a lower price. */
export const MembershipCard = ({ cleaningPrestation, prices }: MembershipCardProps) => {
  const prestation = cleaningPrestation.title.toLowerCase();
  return (
    <MembershipCardContainer>
      <MembershipCardContentContainer>
        {cleaningPrestation.is_recurrent ? (
          <MembershipCardTextContainer>
            {t('.recurring_cleaning.text_1', { prestation })}
            <Emphasis>{t('.recurring_cleaning.text_2')}</Emphasis>
            {t('.recurring_cleaning.text_3', { pricePerMonth: formatMembershipPrice() })}
          </MembershipCardTextContainer>
        ) : (
          <MemberSaving texts={t} prestation={prestation} saving={formatPrice(prices.membership.reduction)} />
        )}
      </MembershipCardContentContainer>
    </MembershipCardContainer>
  );
};
