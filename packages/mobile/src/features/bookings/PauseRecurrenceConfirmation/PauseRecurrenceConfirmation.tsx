import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { useGetCancellationInfo } from '@/data/queries/cancellation';
import { useMainStackRoute } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { CANCELLATION_INFO_LOADED, PauseForm, type PausePeriod } from './PauseForm';

/** Only the next session can cost a fee, or be too late to cancel. The booking on screen may be a later one. */
const findPausedNextSession = ({ booking, startDate, endDate }: PausePeriod) => {
  const next = booking.recurrence_orders?.[0] ?? booking;
  const date = localDateTime(next.appointment ?? '');
  const isPaused = date.isSameOrAfter(startDate, 'day') && date.isSameOrBefore(endDate, 'day');
  return isPaused ? next : undefined;
};

function PauseConfirmation(period: PausePeriod) {
  const session = findPausedNextSession(period);
  const { data: infos, error } = useGetCancellationInfo({
    booking: period.booking,
    options: { enabled: session !== undefined },
  });
  if (!session) return <PauseForm {...period} isPossible />;
  if (infos) {
    const info = infos.find(({ public_id }) => public_id === session.public_id);
    return <PauseForm {...period} isPossible={info?.cancellable ?? false} fees={info?.fees} />;
  }
  if (!error) return <ScreenLoader />;
  return (
    <ScreenLayout testID={CANCELLATION_INFO_LOADED}>
      <Alert type="error" content={error} />
    </ScreenLayout>
  );
}

export function PauseRecurrenceConfirmation() {
  const { params } = useMainStackRoute<'PauseRecurrenceConfirmation'>();
  return params ? <PauseConfirmation {...params} /> : null;
}
