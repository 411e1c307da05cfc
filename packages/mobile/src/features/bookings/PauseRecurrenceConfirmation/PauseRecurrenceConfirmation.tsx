import { type PausePeriod, useGetPauseConditions } from '@/data/queries/pauses';
import { useMainStackRoute } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { PauseForm } from './PauseForm';
import { CANCELLATION_INFO_LOADED } from './testIds';

/** The conditions must load before the form, because the pause can cost a fee. */
function PauseConfirmation(period: PausePeriod) {
  const { data: conditions, error } = useGetPauseConditions(period);
  // If a refetch fails, the form stays with what the customer has typed.
  if (conditions) return <PauseForm {...period} conditions={conditions} />;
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
