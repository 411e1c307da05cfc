/*
 * Tells the customer that the weekly schedule has too few hours; the caller holds the open state
 * and learns of the dismissal through `onClose`.
 */
import { translate } from '@tolvik/common/texts/translate';
import { NoticeModal } from '@/features/funnel/shared/NoticeModal';

const t = translate('screens.childcare_recurrent_appointment_schedules.not_enough_hours');

type NotEnoughHoursModalProps = { isOpen: boolean; onClose: () => void };

export const NotEnoughHoursModal = ({ isOpen, onClose }: NotEnoughHoursModalProps) => (
  <NoticeModal
    isOpen={isOpen}
    close={onClose}
    title={t('.title')}
    texts={[t('.content')]}
    button={t('.button')}
  />
);
