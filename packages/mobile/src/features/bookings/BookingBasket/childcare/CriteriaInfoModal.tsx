import type { CriterionName } from '@tolvik/common/childcare/criteria';
import { translate } from '@tolvik/common/texts/translate';
import { NoticeModal } from '@/features/funnel/shared/NoticeModal';

const t = translate('components.criteria');

type CriteriaInfoModalProps = { criterion?: CriterionName; closeModal: () => void; isOpen: boolean };

/** Explains how a criterion affects the choice of the nanny. */
export const CriteriaInfoModal = ({ criterion, closeModal, isOpen }: CriteriaInfoModalProps) =>
  criterion ? (
    <NoticeModal
      isOpen={isOpen}
      close={closeModal}
      title={t(`.${criterion}.modal.title`)}
      texts={[t(`.${criterion}.modal.content`)]}
      button={t('.modal.button')}
    />
  ) : null;
