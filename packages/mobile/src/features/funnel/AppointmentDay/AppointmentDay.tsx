import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { getAppointment } from '@/data/store/slices/basket/selectors/appointment';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { getBasketMode, getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { getWantedPros } from '@/data/store/slices/basket/selectors/proChoices';
import { getMinimumAppointment } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { colors } from '@/ui/tokens/colors';
import { CaptionPro } from '../shared/appointment/CaptionPro';
import { Container } from '../shared/appointment/captionParts';
import { ExclusiveToPreferredModal } from '../shared/appointment/ExclusiveToPreferredModal';
import { TimeSlotsLoader } from '../shared/appointment/TimeSlotsLoader';
import { useRemoveClosedTimes } from '../shared/appointment/useRemoveClosedTimes';
import { useTimeSlots } from '../shared/appointment/useTimeSlots';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { DaysList } from './DaysList';
import { useAvailablePros } from './useAvailablePros';
import { useDayChoice } from './useDayChoice';

const t = translate('screens.appointment_day');

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.background } });

export function AppointmentDay() {
  const isLoading = useTimeSlots();
  useRemoveClosedTimes();
  const appointment = useAppSelector(getAppointment);
  const booking = useAppSelector(getPreviousBookingOrNull);
  const minimumAppointment = useAppSelector(getMinimumAppointment);
  const mode = useAppSelector(getBasketMode);
  const universe = useAppSelector(getUniverseRef);
  const selectedPros = useAppSelector(getWantedPros);
  const getAvailableProsFor = useAvailablePros();
  const { choose, isAskingForOtherPros, declineOtherPros, acceptOtherPros } =
    useDayChoice(getAvailableProsFor);

  if (isLoading) {
    return (
      <View style={styles.screen}>
        <DescriptionHeader title={t('.titles.main')} />
        <TimeSlotsLoader />
      </View>
    );
  }
  return (
    <PotentialStepWrapper>
      <ExclusiveToPreferredModal
        selectedPros={selectedPros}
        universe={universe}
        isOpen={isAskingForOtherPros}
        onClose={declineOtherPros}
        onCancel={declineOtherPros}
        onSubmit={acceptOtherPros}
      />
      <DescriptionHeader title={t('.titles.main')} />
      {selectedPros.length > 0 ? (
        <Container label={t('.caption_a11y_label')}>
          <CaptionPro selectedPros={selectedPros} />
        </Container>
      ) : null}
      <DaysList
        onDayPress={choose}
        appointment={appointment}
        booking={booking}
        isModification={mode === 'modifyAppointment'}
        minimum={minimumAppointment}
        getAvailableProsFor={getAvailableProsFor}
      />
    </PotentialStepWrapper>
  );
}
