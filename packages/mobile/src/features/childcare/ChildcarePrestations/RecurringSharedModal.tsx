/*
 * Shows a notice about shared recurring childcare with a back button, and leaves the open state to
 * the caller through `isOpen` and `onClose`.
 */
import { translate } from '@tolvik/common/texts/translate';
import { NoticeModal } from '@/features/funnel/shared/NoticeModal';

const t = translate('screens.childcare_prestations.recurring_shared_modal');

type RecurringSharedModalProps = { isOpen: boolean; onClose: () => void };

export const RecurringSharedModal = ({ isOpen, onClose }: RecurringSharedModalProps) => (
  <NoticeModal
    isOpen={isOpen}
    close={onClose}
    title={t('.title')}
    texts={[t('.content')]}
    button={t('base.back')}
  />
);
