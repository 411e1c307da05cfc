import { getProName, getProPronoun } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatTip, isTipValid } from '@/features/basket/shared/wellness/tips';
import type { BookingNotification } from '@/navigation/params';
import { Alert } from '@/ui/alerts/Alert';
import { GiveTipModal } from './GiveTipModal';

const t = translate('screens.booking_infos.give_tip');

type GiveTipProps = {
  isGiveTipModalVisible: boolean;
  openGiveTipModal: () => void;
  closeGiveTipModal: () => void;
  notification?: BookingNotification;
  booking: Booking;
};

const styles = StyleSheet.create({ alerts: { gap: 10, padding: 20 } });

/** The dialog to give a tip, and alerts with the result. */
export const GiveTip = ({
  isGiveTipModalVisible,
  openGiveTipModal,
  closeGiveTipModal,
  notification,
  booking,
}: GiveTipProps) => {
  const { tip_amount, stage } = booking;
  const isGiven = isTipValid(tip_amount);
  const isAskedForTip = notification === 'order_tip';
  const canBeTipped = isOrder(booking) && Boolean(booking.can_be_tipped);
  // A booking that was cached before the session can't be tipped either, but its stage is not "Done" yet.
  const isTooLate = isAskedForTip && stage === 'Done' && !canBeTipped && !isGiven;

  const openModal = useEffectEvent(openGiveTipModal);
  useEffect(() => {
    if (isAskedForTip && canBeTipped) openModal();
  }, [isAskedForTip, canBeTipped]);

  return (
    <>
      {isTooLate || isGiven ? (
        <View style={styles.alerts}>
          {isTooLate ? <Alert type="error" content={t('.error')} /> : null}
          {isGiven ? (
            <Alert
              type="success"
              content={t('.success', {
                amount: formatTip(tip_amount),
                proName: getProName(booking),
                gender: getProPronoun(booking),
              })}
            />
          ) : null}
        </View>
      ) : null}
      {isOrder(booking) ? (
        <GiveTipModal isOpen={isGiveTipModalVisible} onClose={closeGiveTipModal} booking={booking} />
      ) : null}
    </>
  );
};
