/*
 * Shows the old and the new price of a changed booking and leaves the decision to the caller. The
 * old price is read from the booking, the new one is worked out from the basket prices passed in.
 * Confirm and cancel only call the two callbacks.
 */
import { getProName } from '@tolvik/common/bookings/bookedPro';
import type { Booking } from '@tolvik/common/bookings/types';
import { formatPrice } from '@tolvik/common/format/prices';
import { getTotalPriceToPay } from '@tolvik/common/pricing/getTotalPriceToPay';
import type { BasketPrices } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.summary.modification.modify_prestations_modal');

type ModifyPrestationsModalProps = {
  isOpen: boolean;
  /**
   * Confirming doesn't call `closeModal`, so the caller has to close the modal in this callback.
   */
  submitModal: () => void;
  closeModal: () => void;
  prices: BasketPrices;
  /**
   * May be null, so the result of a selector can be passed in directly.
   */
  previousBooking?: Booking | null;
};

const styles = StyleSheet.create({ texts: { gap: 10 } });

/** Asks the customer to confirm the change and its price, before the pro gets the request. */
export function ModifyPrestationsModal({
  isOpen,
  submitModal,
  closeModal,
  prices,
  previousBooking,
}: ModifyPrestationsModalProps) {
  // Without a booking there is no old price to compare with, so nothing shows even if `isOpen` is
  // true.
  if (!previousBooking) return null;
  const { total_price, has_membership } = previousBooking;
  const proFirstName = getProName(previousBooking);
  // Membership is taken from the booking being changed, and a missing value counts as no
  // membership.
  const price = getTotalPriceToPay({ prices, hasMembership: Boolean(has_membership) });
  return (
    <Modal
      isOpen={isOpen}
      title={t('.title')}
      secondaryButton={{ children: t('base.cancel'), onPress: closeModal }}
      primaryButton={{ children: t('base.confirm'), onPress: submitModal }}
    >
      <ModalContent>
        <View style={styles.texts}>
          <Text.MDBold centered color={colors.error100}>
            {proFirstName ? t('.text_with_pro', { proFirstName }) : t('.text')}
          </Text.MDBold>
          <Text centered>
            {t('.previous_price')}
            <Text strikedOut>{formatPrice(total_price)}</Text>
          </Text>
          <Text.MDBold centered>{t('.new_price', { price: formatPrice(price) })}</Text.MDBold>
        </View>
      </ModalContent>
    </Modal>
  );
}
