/*
 * Shows the changed basket and sends it, with an extra confirmation when a pro is already
 * involved. For an order, the main button opens a modal with the prices, and confirming there
 * submits. For other bookings, the button submits straight away. Both ways end in the same
 * `submitModification`, whose loading flag and error show on the screen itself.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { translate, translateUnchecked } from '@tolvik/common/texts/translate';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { Basket } from '@/features/basket/shared/Basket/Basket';
import { useBasketPrices } from '@/features/basket/shared/Basket/useBasketPrices';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { useModalObject } from '@/ui/modals/useModalObject';
import { FreezeAfterSubmit } from '../shared/FreezeAfterSubmit';
import { ModificationErrors } from '../shared/modification/ModificationErrors';
import { useBookingModification } from '../shared/modification/useBookingModification';
import { PotentialStepWrapper } from '../shared/PotentialStepWrapper/PotentialStepWrapper';
import { ModifyPrestationsModal } from './ModifyPrestationsModal';

const t = translate('screens.summary');

const styles = StyleSheet.create({ basket: { paddingHorizontal: 20 } });

/**
 * A component of its own, so that its hooks run below `FreezeAfterSubmit` and not beside it.
 */
function ChangedPrestations() {
  const universe = useAppSelector(getUniverseRef);
  const previousBooking = useAppSelector(getPreviousBookingOrNull);
  // Prices of the basket as it is now, which the modal sets against the price of the previous
  // booking.
  const prices = useBasketPrices();
  const { isOpen, open, close } = useModalObject();
  const { submitModification, isModificationLoading, error } = useBookingModification();

  // The wrapper's scrolling is off because the content brings its own `ScrollView`. The errors
  // stand outside it, so they don't scroll away with the basket.
  return (
    <PotentialStepWrapper
      withBasket={false}
      withKeyboard
      withScroll={false}
      buttonTitle={t('base.validate')}
      nextLoading={isModificationLoading}
      onNext={() => (previousBooking && isOrder(previousBooking) ? open() : submitModification())}
    >
      <ModificationErrors error={error} />
      <ScrollView>
        <DescriptionHeader title={translateUnchecked('screens.summary.titles', universe)} />
        <View style={styles.basket}>
          <Basket />
        </View>
      </ScrollView>
      <ModifyPrestationsModal
        isOpen={isOpen}
        submitModal={() => {
          // Closes first, so that the loading state and a possible error aren't behind the modal.
          close();
          submitModification();
        }}
        closeModal={close}
        prices={prices}
        previousBooking={previousBooking}
      />
    </PotentialStepWrapper>
  );
}

/** The summary of a booking with changed prestations, before they are sent. */
export const Summary = () => (
  <FreezeAfterSubmit>
    <ChangedPrestations />
  </FreezeAfterSubmit>
);
