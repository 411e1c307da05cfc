/*
 * Shows the card of a finished session with up to three actions: answering the survey, giving a
 * tip and reporting an issue. The first two depend on fields of the order, the third on local
 * state alone. The tip modal belongs to the parent, which passes in the function that opens it.
 */
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useBoolean } from '@/data/hooks/useBoolean';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { openWebPage } from '@/integrations/browser/openAddress';
import { reportDeliveredOrderIssue } from '@/integrations/messenger/messengerEvents';
import { InformationCard } from './InformationCard';

const t = translate('screens.booking_infos.progress_card');

export type DoneCardProps = { booking: Booking; openGiveTipModal: () => void };

export const DoneCard = ({ booking, openGiveTipModal }: DoneCardProps) => {
  // Lives as long as the mounted card. `ProgressCard` keys the card by the booking's id, so
  // another booking starts as not reported.
  const { value: isReported, setTrue: setReported } = useBoolean(false);
  const track = useTrackBooking(booking);
  // For a booking that isn't an order both values are undefined, which hides the survey and tip
  // buttons.
  const { sat_survey_url, can_be_tipped } = isOrder(booking) ? booking : {};

  const rate = () => {
    openWebPage(sat_survey_url);
    track('AnswerSatSurveyInformationCardClick');
  };
  // Swaps the link for an info alert in the same press, so the issue can't be reported twice from
  // this card.
  const reportIssue = () => {
    track('SignalProblemInformationCardClick');
    reportDeliveredOrderIssue(booking);
    setReported();
  };

  return (
    <InformationCard
      title={t('.title.order_delivered')}
      primaryButton={
        sat_survey_url ? { children: t('.primary_button.open_sat_survey'), onPress: rate } : undefined
      }
      secondaryButton={
        can_be_tipped
          ? {
              children: t('.secondary_button.give_tip', { proName: getProName(booking) }),
              onPress: openGiveTipModal,
            }
          : undefined
      }
      link={isReported ? undefined : { children: t('.link.report_issue'), onPress: reportIssue }}
      alertInfo={isReported ? { type: 'info', content: t('.alert.report_issue') } : undefined}
    />
  );
};
