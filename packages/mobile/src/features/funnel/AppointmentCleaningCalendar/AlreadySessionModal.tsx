import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { NoticeModal } from '../shared/NoticeModal';

const t = translate('screens.cleaning_appointment_calendar.already_session_modal');

type AlreadySessionModalProps = {
  isOpen: boolean;
  onClose: () => void;
  /** The current date of the session that the customer is moving. */
  currentDate: DateTime | null;
  /** The chosen day, which already has another session. */
  selectedDate?: DateTime;
};

const formatDay = (day?: DateTime | null) => formatDate(day ?? localDateTime(), FORMATS.DATE.DAY_MONTH);

export const AlreadySessionModal = ({
  isOpen,
  onClose,
  currentDate,
  selectedDate,
}: AlreadySessionModalProps) => (
  <NoticeModal
    isOpen={isOpen}
    close={onClose}
    title={t('.title', { date: formatDay(selectedDate) })}
    texts={[t('.text', { newDate: formatDay(selectedDate), currentDate: formatDay(currentDate) })]}
    button={t('.button')}
  />
);
