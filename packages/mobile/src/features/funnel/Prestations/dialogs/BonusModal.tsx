import { translate } from '@tolvik/common/texts/translate';
import { NoticeModal } from '../../shared/NoticeModal';

const t = translate('screens.prestations.bonus_modal');

type BonusModalProps = { isOpen: boolean; closeModal: () => void };

export const BonusModal = ({ isOpen, closeModal }: BonusModalProps) => (
  <NoticeModal
    isOpen={isOpen}
    close={closeModal}
    title={t('.title')}
    texts={[t('.content')]}
    button={t('base.close')}
  />
);
