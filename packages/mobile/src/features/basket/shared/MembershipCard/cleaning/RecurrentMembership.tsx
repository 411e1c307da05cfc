import { translate } from '@tolvik/common/texts/translate';
import type { ClubSentenceProps } from './clubSentenceProps';
import { FreeMembership } from './FreeMembership';
import { MemberSaving } from './MemberSaving';

const t = translate('basket.membership.card.recurring.has_recurrent_membership');

export const RecurrentMembership = ({ isRecurring, saving, ...sentence }: ClubSentenceProps) =>
  isRecurring ? (
    <FreeMembership texts={t} {...sentence} />
  ) : (
    <MemberSaving texts={t} prestation={sentence.prestation} saving={saving} />
  );
