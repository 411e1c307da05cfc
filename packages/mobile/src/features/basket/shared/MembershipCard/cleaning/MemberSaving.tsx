import type { Translate } from '@tolvik/common/texts/translate';
import { MembershipCardTextContainer, Saving } from '../cardParts';

type MemberSavingProps = {
  /** Each kind of membership has words of its own. */
  texts: Translate;
  prestation: string;
  saving: string;
};

/** What a member saves on a single cleaning. */
export const MemberSaving = ({ texts, prestation, saving }: MemberSavingProps) => (
  <MembershipCardTextContainer>
    {texts('basket.membership.card.reductions.happy')}
    {texts('.spot_cleaning.text_1')}
    <Saving>{saving}</Saving>
    {texts('.spot_cleaning.text_2', { prestation })}
  </MembershipCardTextContainer>
);
