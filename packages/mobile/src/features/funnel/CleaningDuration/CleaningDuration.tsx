/*
 * Lets the customer choose how long the cleaning takes. The hook loads the durations for the
 * chosen cleaning, matches them with the one in the basket and writes choices back, while the
 * component only displays the result. The basket is the single source of the selection, so
 * clearing the duration there also unselects the card, hides the hint and disables Next.
 */
import { useEffect } from 'react';
import { useGetPrestationDurationsQuery } from '@/data/queries/cleaningPrestations';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { Loader } from '@/ui/layout/Loader';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { useCleaningStepTitle } from '../shared/useCleaningStepTitle';
import { DurationGrid } from './DurationGrid';

/** The available durations, and the chosen one. */
const useCleaningDuration = () => {
  const dispatch = useAppDispatch();
  const { duration, mode, cleaningPrestation } = useAppSelector(({ basket }) => basket);
  const { prestationDurations, prestationDurationsError, isLoading } = useGetPrestationDurationsQuery({
    prestationReference: cleaningPrestation?.reference,
  });
  // Undefined while loading, without a choice, and for a duration that isn't offered. The next
  // check tells these cases apart.
  const chosen = prestationDurations?.find((offered) => offered.duration === duration);

  // A duration chosen for another cleaning may not be available for this one. Existing bookings keep theirs.
  const isUnavailable = prestationDurations !== undefined && duration !== null && !chosen;
  // With 480 minutes in the basket and no such offer, a new booking is cleared and a modification
  // is left alone. While the durations are still undefined, nothing is cleared.
  const shouldClear = isUnavailable && mode === 'creation';
  // Dispatching changes the store, so it can't happen during rendering. It doesn't loop: once the
  // duration is null, `shouldClear` is false again.
  useEffect(() => {
    if (shouldClear) dispatch(actions.basket.setBasketAttributeValue('duration', null));
  }, [shouldClear, dispatch]);

  return {
    prestationDurations,
    prestationDurationsError,
    isLoading,
    duration,
    hint: chosen?.hint,
    choose: (minutes: number) => dispatch(actions.basket.setBasketAttributeValue('duration', minutes)),
  };
};

/**
 * Shared by the grid and the error alert, so it marks the end of loading in both cases.
 */
const PRESTATION_DURATIONS_LOADED_TEST_ID = 'prestation-durations-data-loaded';

export function CleaningDuration() {
  const navigation = useMainStackNavigation();
  const { prestationDurations, prestationDurationsError, isLoading, duration, hint, choose } =
    useCleaningDuration();
  const title = useCleaningStepTitle('cleaning_duration');

  // The error only shows when there are no durations at all: if some are present, the grid stays.
  // Next is disabled for null and for 0.
  return (
    <PotentialStepWrapper
      withScroll={false}
      nextDisabled={!duration}
      onNext={() => navigation.navigate('CleaningOptions')}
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
