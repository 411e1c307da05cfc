import type { Translate } from '@tolvik/common/texts/translate';
import { MembershipCardTextContainer, Saving } from '../cardParts';

type MemberSavingProps = {
  /** The texts differ between paid and free memberships. */
  texts: Translate<`basket.membership.card.recurring.${'after_booking' | 'has_paid_membership' | 'has_recurrent_membership'}`>;
  prestation: string;
  saving: string;
};

/** What a member saves on a one-off cleaning. */
export const MemberSaving = ({ texts, prestation, saving }: MemberSavingProps) => (
  <MembershipCardTextContainer>
    {texts('basket.membership.card.reductions.happy')}
    {texts('.spot_cleaning.text_1')}
    <Saving>{saving}</Saving>
    {texts('.spot_cleaning.text_2', { prestation })}
  </MembershipCardTextContainer>
);
