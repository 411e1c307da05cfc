import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { formatStringListWithSeparator } from '@tolvik/common/format/words';
import { isWanted, transformBackChoices } from '@tolvik/common/pros/choices';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { CancelButton } from './CancelButton';
import { CancelLink } from './CancelLink';
import type { PanelProps } from './panelProps';

const t = translate('modals.booking_cancel');

/** Which pros are asked, and until when they may answer. */
const explainNextStep = (booking: Booking) => {
  const wantedPros = transformBackChoices(booking.pro_choices).filter(isWanted);
  const noProTime = isOrder(booking) ? undefined : booking.no_pro_time;
  return t('.cancel_reasons.confused_about_next_step.text_wanted_pro_choices', {
    count: wantedPros.length,
    proNames: formatStringListWithSeparator(wantedPros.map(({ pro }) => pro.first_name)),
    proJob: getFormattedProJobDescription({ universe: booking.universe }),
    noProTime: noProTime ? formatDate(noProTime, FORMATS.DATETIME.WEEKDAY_DAY_MONTH_AT_TIME_SHORT) : '',
  });
};

/** Whoever knows what comes next may want to wait for it. */
export const ConfusedAboutNextStep = ({ booking, actions }: PanelProps) => (
  <>
    <Text>{explainNextStep(booking)}</Text>
    <CancelButton actions={actions} onPress={actions.keepBooking}>
      {t('.keep_booking_button')}
    </CancelButton>
    <CancelLink actions={actions} />
  </>
);
