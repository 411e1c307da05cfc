/*
 * Builds the introduction for a booking without a choice between sessions. An order that can't be
 * cancelled gets one sentence and nothing else; otherwise the alerts come first, and a closing
 * text follows.
 */
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringCleaning } from '@tolvik/common/bookings/recurrence';
import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { getOrderCancellationInfo } from '../cancelConditions';
import { ClubAlert } from './ClubAlert';
import { FeesAlert } from './FeesAlert';
import type { IntroProps } from './introProps';

const t = translate('modals.booking_cancel');

/** For a request, or for an order with a single session. */
export function IntroText({ booking, cancellationInfo, choices }: IntroProps) {
  const { currentOrderCancellationInfo: info } = getOrderCancellationInfo({
    booking,
    cancellationData: cancellationInfo.data,
  });
  // Missing info counts as not cancellable for an order. A request passes this check without info,
  // and then shows no fee, because the fee alert below needs it.
  if (isOrder(booking) && !info?.cancellable) return <Text>{t('.uncancellable')}</Text>;
  return (
    <>
      {!isOrder(booking) && isRecurringCleaning(booking) ? <ClubAlert /> : null}
      {info && choices.isFeeDue ? <FeesAlert orderCancellationInfo={info} isForAll={false} /> : null}
      <Text>{t('.found_your_pro')}</Text>
    </>
  );
}
