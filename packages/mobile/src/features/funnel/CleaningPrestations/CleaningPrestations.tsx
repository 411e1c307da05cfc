/*
 * Lets the customer pick a type of cleaning. `useCleaningPrestation` loads the list and keeps the
 * choice in the basket; this component draws the cards, tracks presses and picks the next screen.
 * A press runs through `choose` into the basket and returns as `chosen`, which opens the matching
 * card. Going on is disabled as long as nothing is chosen.
 */
import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import { translate } from '@tolvik/common/texts/translate';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasOrWantsMembership } from '@/data/store/slices/basket/selectors/membership';
import { useAppSelector } from '@/data/store/store';
import { MembershipScreen } from '@/features/membership/shared/MembershipScreen/MembershipScreen';
import { trackSelectedCleaningPrestation } from '@/integrations/tracking/events/cleaning';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { Loader } from '@/ui/layout/Loader';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { CleaningPrestationCard } from './CleaningPrestationCard';
import { useCleaningPrestation } from './useCleaningPrestation';

/**
 * Set on the alert or on the list, which are never shown together, so one ID covers both outcomes
 * of loading.
 */
const TEST_ID = 'cleaning-prestation-data-loaded';

const t = translate('screens.cleaning_prestations');

const styles = StyleSheet.create({ list: { gap: 15, paddingBottom: 10 } });

export function CleaningPrestations() {
  const navigation = useMainStackNavigation();
  // Read once and handed down, so that the cards all switch between standard and member prices
  // together.
  const isPricedForMembers = useAppSelector(hasOrWantsMembership);
  const {
    cleaningPrestations,
    cleaningPrestationsError,
    isLoading,
    basketCleaningPrestation: chosen,
    updateBasketCleaningPrestation,
  } = useCleaningPrestation();

  const choose = useCallback(
    (prestation: CleaningPrestation) => {
      // Only presses are tracked. The default choice is made inside the hook, which calls
      // `updateBasketCleaningPrestation` directly and bypasses this callback.
      trackSelectedCleaningPrestation(prestation);
      updateBasketCleaningPrestation(prestation);
    },
    [updateBasketCleaningPrestation],
  );

  // A recurrent cleaning leads to the frequency, which the hook has left at null; for a one-off
  // cleaning the recurrence is already set, so that question is skipped. Cards are matched by
  // reference and not by identity, because the basket and the loaded list may hold different
  // objects for the same cleaning.
  return (
    <PotentialStepWrapper
      withScroll={false}
      nextDisabled={!chosen}
      onNext={() => navigation.navigate(chosen?.is_recurrent ? 'CleaningFrequency' : 'CleaningDuration')}
    >
      <MembershipScreen title={t('.titles.main')}>
        {isLoading ? <Loader /> : null}
        {cleaningPrestationsError && !cleaningPrestations ? (
          <Alert type="error" content={cleaningPrestationsError} testID={TEST_ID} />
        ) : null}
        {cleaningPrestations ? (
          <View style={styles.list} testID={TEST_ID}>
            {cleaningPrestations.map((prestation) => (
              <CleaningPrestationCard
                key={prestation.reference}
                cleaningPrestation={prestation}
                isOpen={prestation.reference === chosen?.reference}
                onPress={choose}
                hasOrWantsMembership={isPricedForMembers}
              />
            ))}
          </View>
        ) : null}
      </MembershipScreen>
    </PotentialStepWrapper>
  );
}
