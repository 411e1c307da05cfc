/*
 * Lets the customer add extras to the cleaning. `useCleaningOptions` supplies the offered options,
 * the chosen ones and `toggle`; a press on a card is tracked, then written to the basket, and
 * comes back through `chosen` as the selected state of the card. A second kind of press opens the
 * details in a modal beside the list. No condition is set on going on, so neither an empty choice
 * nor a failed request disables the button from here.
 */
import type { PrestationOption } from '@tolvik/common/catalogue/types';
import { translate } from '@tolvik/common/texts/translate';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  trackCleaningOptionClick,
  trackCleaningOptionInfoClick,
} from '@/integrations/tracking/events/cleaning';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { Loader } from '@/ui/layout/Loader';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { useModalObject } from '@/ui/modals/useModalObject';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { CleaningOptionCard } from './CleaningOptionCard';
import { CleaningOptionModal } from './CleaningOptionModal';
import { isOptionSelected, useCleaningOptions } from './useCleaningOptions';

/**
 * Marks the end of loading whatever the outcome, so the alert and the list both carry it. Their
 * conditions exclude each other: if `error` and `offered` are both set, the list is shown and the
 * error is not.
 */
const CLEANING_OPTIONS_LOADED_TEST_ID = 'cleaning-options-loaded-test-id';

const t = translate('screens.cleaning_options');

const styles = StyleSheet.create({ error: { marginBottom: 20 }, list: { gap: 15, paddingBottom: 10 } });

export function CleaningOptions() {
  const navigation = useMainStackNavigation();
  const { offered, error, chosen, isLoading, toggle } = useCleaningOptions();
  // `open` is taken out because the rest object is new on each render; as a dependency of
  // `showDetails` it would renew the callback each time.
  const { open: openDetails, ...details } = useModalObject<PrestationOption>();

  const choose = useCallback(
    (option: PrestationOption) => {
      // The event is sent for a removal as well as for an addition, since `toggle` decides only
      // afterwards which of them it is.
      trackCleaningOptionClick(option);
      toggle(option);
    },
    [toggle],
  );
  const showDetails = useCallback(
    (option: PrestationOption) => {
      trackCleaningOptionInfoClick(option);
      openDetails(option);
    },
    [openDetails],
  );

  return (
    <PotentialStepWrapper withScroll={false} onNext={() => navigation.navigate('CleaningAnimals')}>
      <ScreenLayout title={t('.titles.main')}>
        {isLoading ? <Loader /> : null}
        {error && !offered ? (
          <Alert type="error" content={error} style={styles.error} testID={CLEANING_OPTIONS_LOADED_TEST_ID} />
        ) : null}
        {offered ? (
          <View style={styles.list} testID={CLEANING_OPTIONS_LOADED_TEST_ID}>
            {offered.map((option) => (
              <CleaningOptionCard
                key={option.reference}
                option={option}
                isSelected={isOptionSelected(option, chosen)}
                onPress={choose}
                onDetailsPress={showDetails}
              />
            ))}
          </View>
        ) : null}
      </ScreenLayout>
      <CleaningOptionModal option={details.value} isOpen={details.isOpen} onClose={details.close} />
    </PotentialStepWrapper>
  );
}
