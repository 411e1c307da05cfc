/*
 * Chooses the modification buttons by universe: one for a cleaning in the new mode, two for a
 * wellness booking, and none otherwise. It keeps no state and only forwards presses to the
 * callbacks in its props. A disabled reason applies to whichever buttons are shown.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { isCleaning, isWellness } from '@tolvik/common/catalogue/universes';
import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { getCleaningModificationButtonText } from './modificationRules';

const t = translate('basket.modification');

export type ModificationButtonProps = {
  /**
   * Matters only for a cleaning; the other universes ignore it.
   */
  hasNewModificationMode: boolean;
  booking: Booking;
  onCleaningModificationButtonPress: () => void;
  /** Disables the buttons and replaces their text. */
  modificationButtonDisabledReason?: string;
  /**
   * Shown on the cleaning button only. The wellness buttons have no loading state.
   */
  isBookingToModifyLoading: boolean;
  isModificationButtonVisible: boolean;
  /** The errors if the last modification could not start. */
  modificationErrors: ErrorTexts | null;
  legacyModifyPrestations: () => void;
  legacyModifyAppointment: () => void;
  universe: Universe;
};

const styles = StyleSheet.create({ buttons: { gap: 10 } });

/** Starts a modification of the booking. */
export function ModificationButton({
  hasNewModificationMode,
  booking,
  onCleaningModificationButtonPress,
  modificationButtonDisabledReason: disabledReason,
  isBookingToModifyLoading,
  isModificationButtonVisible,
  modificationErrors,
  legacyModifyPrestations,
  legacyModifyAppointment,
  universe,
}: ModificationButtonProps) {
  const isDisabled = Boolean(disabledReason);
  // Comes before the choice by universe, so it hides both kinds of buttons, and the error alert
  // with them.
  if (!isModificationButtonVisible) return null;
  // A cleaning outside the new mode skips this branch and then gets buttons only if isWellness
  // accepts its universe.
  if (isCleaning(universe) && hasNewModificationMode) {
    return (
      <View style={styles.buttons}>
        <Button
          variant="secondary"
          size="lg"
          isDisabled={isDisabled}
          isLoading={isBookingToModifyLoading}
          onPress={onCleaningModificationButtonPress}
        >
          {disabledReason ?? getCleaningModificationButtonText(booking)}
        </Button>
        {modificationErrors ? <Alert type="error" content={modificationErrors} /> : null}
      </View>
    );
  }
  // From here on, services and appointment are modified separately, each with its own button and
  // callback. If there is a disabled reason, both buttons show that same text.
  if (!isWellness(universe)) return null;
  return (
    <View style={styles.buttons}>
      <Button variant="secondary" size="lg" isDisabled={isDisabled} onPress={legacyModifyPrestations}>
        {disabledReason ?? t('.prestations')}
      </Button>
      <Button variant="secondary" size="lg" isDisabled={isDisabled} onPress={legacyModifyAppointment}>
        {disabledReason ?? t('.appointment')}
      </Button>
    </View>
  );
}
