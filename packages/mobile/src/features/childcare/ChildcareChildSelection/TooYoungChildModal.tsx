/*
 * Tells the customer in a notice that the child is too young. The parent decides when it is open,
 * and has to close it in onClose.
 */
import { translate } from '@tolvik/common/texts/translate';
import { NoticeModal } from '@/features/funnel/shared/NoticeModal';

const t = translate('screens.childcare_child_selection');

type TooYoungChildModalProps = { isOpen: boolean; onClose: () => void };

export const TooYoungChildModal = ({ isOpen, onClose }: TooYoungChildModalProps) => (
  <NoticeModal
    isOpen={isOpen}
    close={onClose}
    title={t('.too_young_title')}
    texts={[t('.too_young_message')]}
    button={t('screens.activities.modal.buttonText')}
  />
);
