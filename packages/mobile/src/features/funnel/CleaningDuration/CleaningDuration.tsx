import { useMainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { Alert } from '@/ui/alerts/Alert';
import { Loader } from '@/ui/layout/Loader';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { useCleaningStepTitle } from '../shared/useCleaningStepTitle';
import { DurationGrid } from './DurationGrid';
import { useCleaningDuration } from './useCleaningDuration';

const PRESTATION_DURATIONS_LOADED_TEST_ID = 'prestation-durations-data-loaded';

export function CleaningDuration() {
  const navigation = useMainStackNavigation();
  const { prestationDurations, prestationDurationsError, isLoading, duration, hint, choose } =
    useCleaningDuration();
  const title = useCleaningStepTitle('cleaning_duration');

  return (
    <PotentialStepWrapper
      withScroll={false}
      nextDisabled={!duration}
      onNext={() => navigation.navigate(SCREENS.CLEANING_OPTIONS)}
    >
      <ScreenLayout title={title}>
        {isLoading ? <Loader /> : null}
        {prestationDurationsError && !prestationDurations ? (
          <Alert
            type="error"
            content={prestationDurationsError}
            testID={PRESTATION_DURATIONS_LOADED_TEST_ID}
          />
        ) : null}
        {prestationDurations ? (
          <DurationGrid
            durations={prestationDurations}
            selected={duration}
            onSelect={choose}
            label={title}
            testID={PRESTATION_DURATIONS_LOADED_TEST_ID}
          />
        ) : null}
        {hint ? <Alert type="info" content={hint} /> : null}
      </ScreenLayout>
    </PotentialStepWrapper>
  );
}
