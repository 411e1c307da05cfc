import { translate } from '@tolvik/common/texts/translate';
import { MembershipCardTextContainer, Saving } from '../cardParts';

const t = translate('basket.membership.card');

type MemberSavingProps = {
  /** The basket contains prestations. */
  isFilled: boolean;
  saving: string;
};

export const MemberSaving = ({ isFilled, saving }: MemberSavingProps) => {
  const sentence =
    `.money_saved_${isFilled ? 'with' : 'without'}_services.with_user_who_already_has_membership` as const;
  return (
    <MembershipCardTextContainer>
      {t('.reductions.happy')}
      {t(`${sentence}.text_1`)}
      <Saving>{saving}</Saving>
      {t(`${sentence}.text_2`)}
    </MembershipCardTextContainer>
  );
};
