import { translate } from '@tolvik/common/texts/translate';
import { Emphasis, MembershipCardTextContainer } from '../cardParts';
import { MoreInfoLink } from '../MoreInfoLink';
import type { ClubSentenceProps } from './clubSentenceProps';
import { MemberSaving } from './MemberSaving';

const t = translate('basket.membership.card.recurring.has_paid_membership');

/** For customers who pay for their membership. With a regular cleaning it becomes free. */
export const PaidMembership = ({
  prestation,
  isRecurring,
  saving,
  pricePerMonth,
  ...link
}: ClubSentenceProps) =>
  isRecurring ? (
    <MembershipCardTextContainer>
      {t('.recurring_cleaning.text_1', { prestation })}
      <MoreInfoLink {...link} />
      {t('.recurring_cleaning.text_2')}
      <Emphasis>{t('.recurring_cleaning.text_3')}</Emphasis>
      {t('.recurring_cleaning.text_4', { pricePerMonth })}
    </MembershipCardTextContainer>
  ) : (
    <MemberSaving texts={t} prestation={prestation} saving={saving} />
  );
