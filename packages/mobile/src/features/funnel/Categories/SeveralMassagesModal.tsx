import { translate } from '@tolvik/common/texts/translate';
import { NoticeModal } from '../shared/NoticeModal';

const t = translate('screens.categories.several_massages');

type SeveralMassagesModalProps = { isOpen: boolean; close: () => void };

/** Explains that one pro comes for all massages, and gives them one after the other. */
export const SeveralMassagesModal = (dialog: SeveralMassagesModalProps) => (
  <NoticeModal
    {...dialog}
    title={t('.title')}
    texts={t('.content').split('\n')}
    button={t('modals.buttons.close')}
  />
);
