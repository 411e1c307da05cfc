import { translate } from '@tolvik/common/texts/translate';
import type { ClubSentenceProps } from './clubSentence';
import { GivenMembership } from './GivenMembership';
import { SavingOfMember } from './SavingOfMember';

const t = translate('basket.membership.card.recurring.has_recurrent_membership');

export const RecurrentMembership = ({ isRecurring, saving, ...sentence }: ClubSentenceProps) =>
  isRecurring ? (
    <GivenMembership texts={t} {...sentence} />
  ) : (
    <SavingOfMember texts={t} prestation={sentence.prestation} saving={saving} />
  );
