import { useGetCancellationInfo } from '@/data/queries/cancellation';
import { useMainStackRoute } from '@/navigation/hooks';
import type { MainStackParams } from '@/navigation/params';
import { Alert } from '@/ui/alerts/Alert';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { PauseForm } from './PauseForm';
import { getPauseConditions, isPausedSession } from './pauseConditions';
import { CANCELLATION_INFO_LOADED } from './testIds';

type ChosenPause = NonNullable<MainStackParams['PauseRecurrenceConfirmation']>;

/** If the pause includes the next session, its cancellation conditions must load before the form. */
function PauseConfirmation({ booking, startDate, endDate }: ChosenPause) {
  const isSessionPaused = isPausedSession(booking, startDate, endDate);
  const { data, error } = useGetCancellationInfo({ booking, options: { enabled: isSessionPaused } });
  // If a refetch fails, the form stays with what the customer has typed.
  if (isSessionPaused && error && !data) {
    return (
      <ScreenLayout testID={CANCELLATION_INFO_LOADED}>
        <Alert type="error" content={error} />
      </ScreenLayout>
    );
  }
  if (isSessionPaused && !data) return <ScreenLoader />;

  const conditions = isSessionPaused ? getPauseConditions(booking, data) : { canBePaused: true, fee: 0 };
  return <PauseForm booking={booking} startDate={startDate} endDate={endDate} {...conditions} />;
}

export function PauseRecurrenceConfirmation() {
  const { params } = useMainStackRoute<'PauseRecurrenceConfirmation'>();
  return params ? <PauseConfirmation {...params} /> : null;
}
