/*
 * Connects the address input, the list of earlier addresses and the Next button to
 * useLocationSelection, which holds the address and runs the search. Typing goes to edit, while
 * Next, the keyboard's submit key and a press on an earlier address go to submit. Errors of the
 * search appear above the input, errors of the typed text at the input itself. If no pros are
 * available, a modal offers the way back to the other services.
 */
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { buildConfig } from '@/core/config/buildConfig';
import { useAppSelector } from '@/data/store/store';
import { PotentialStepWrapper } from '@/features/funnel/shared/PotentialStepWrapper/PotentialStepWrapper';
import { initiateCheckout } from '@/integrations/tracking/facebookEvents';
import { useMainStackNavigation } from '@/navigation/hooks';
import { TopErrorAlert } from '@/ui/alerts/TopErrorAlert';
import { WoosmapAutocomplete } from '@/ui/inputs/address/WoosmapAutocomplete';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { useModalObject } from '@/ui/modals/useModalObject';
import { PreviousAddressesSection } from './PreviousAddressesSection';
import { TaxCreditInvitation } from './TaxCreditInvitation';
import { UnavailabilityModal } from './UnavailabilityModal';
import { useLocationSelection } from './useLocationSelection';

const t = translate('screens.location_selection');

const styles = StyleSheet.create({ content: { padding: 20, paddingTop: 10, gap: 20 } });

/** Lets the customer choose the address, which determines the prices and the available pros. */
export function LocationSelection() {
  const navigation = useMainStackNavigation();
  const universe = useAppSelector(({ basket }) => basket.universe);
  const unavailability = useModalObject();
  // The callback opens the modal for an address without pros. The keyboard is closed first, so
  // that it doesn't cover the modal.
  const { address, edit, submit, isSearching, canSubmit, errors } = useLocationSelection(() => {
    Keyboard.dismiss();
    unavailability.open();
  });
  const [addressError, setAddressError] = useState<string>();

  // An effect event reads the universe without making it a dependency, so the start is tracked on
  // mount and not again when the universe changes.
  const trackStart = useEffectEvent(() => initiateCheckout(universe));
  useEffect(() => {
    trackStart();
  }, []);

  // Next is not disabled during a search, even if canSubmit is false, and shows the loading state
  // instead. It calls submit without arguments, which means the address in the input. The submit
  // key isn't covered by the button's disabled state, so it checks canSubmit itself.
  return (
    <PotentialStepWrapper
      withBasket={false}
      withKeyboard
      onNext={() => submit()}
      nextDisabled={!canSubmit && !isSearching}
      nextLoading={isSearching}
    >
      <DescriptionHeader
        title={t(`.titles.${universe}`)}
        text={t('.subtitles.main', { jobTitle: t(`universes.${universe}.dont_care_plural`) })}
      />
      <View style={styles.content}>
        <TopErrorAlert errors={errors} />
        <WoosmapAutocomplete
          apiKey={buildConfig.WOOSMAP_API_KEY}
          placeholder={t('.input_placeholder')}
          formattedAddress={address.address}
          error={addressError}
          setAddressFields={edit}
          setAddressError={setAddressError}
          onSubmitEditing={() => canSubmit && submit()}
        />
        <PreviousAddressesSection
          onChoose={(previousAddress) => {
            // The error belongs to the text typed before. The chosen address replaces that text
            // without passing through the input's validation, so the error has to be cleared here.
            setAddressError(undefined);
            // Passed directly, so the search starts at once, without a press on Next.
            submit(previousAddress);
          }}
        />
        <TaxCreditInvitation universe={universe} />
      </View>
      <UnavailabilityModal
        universe={universe}
        isOpen={unavailability.isOpen}
        onClose={unavailability.close}
        onPress={() => {
          // Close the modal before leaving, so that it doesn't stay open over the previous screen.
          unavailability.close();
          navigation.goBack();
        }}
      />
    </PotentialStepWrapper>
  );
}
