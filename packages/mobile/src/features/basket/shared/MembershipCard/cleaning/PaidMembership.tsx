import { translate } from '@tolvik/common/texts/translate';
import { MoreInfoLink } from '../MoreInfoLink';
import { Emphasis, MembershipCardTextContainer } from '../pieces';
import type { ClubSentenceProps } from './clubSentence';
import { SavingOfMember } from './SavingOfMember';

const t = translate('basket.membership.card.recurring.has_paid_membership');

/** A regular cleaning makes the subscription free. */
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
    <SavingOfMember texts={t} prestation={prestation} saving={saving} />
  );
