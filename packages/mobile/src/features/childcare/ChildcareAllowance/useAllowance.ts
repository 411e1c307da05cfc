/*
 * Holds the household answers while the customer fills in the step, and turns them into a request
 * for regular childcare. Sending writes the customer and the answers to the basket, creates the
 * request from the store's state, and after a success tracks it and tells the customer. Sending
 * and skipping share this path and differ only in the answers they pass.
 */
import type { ChildcareAllowanceParams } from '@tolvik/common/basket/basketState';
import { getCustomerFromUser } from '@tolvik/common/basket/getCustomerFromUser';
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { eligibleForAllowance } from '@tolvik/common/childcare/allowance';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { watchSession } from '@/core/http/client';
import { PENDING_BOOKING_PREVIEWS_QUERY_KEY } from '@/data/queries/bookingPreviews';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';
import { useSendBooking } from '@/features/basket/shared/payment/useSendBooking';
import { bookingCreated } from '@/integrations/tracking/bookingCreated';
import { trackChildcareAllowanceScreen } from '@/integrations/tracking/events/childcare';
import { tryOrReport } from '@/integrations/tryOrReport';
import { navigationRef } from '@/navigation/navigationRef';
import { useToast } from '@/ui/toasts/useToast';

const t = translate('screens.childcare_allowance');

/** State of the allowance step: the family's eligibility, the answers about the household, and the request. */
export const useAllowance = () => {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { addToast } = useToast();
  const user = useAppSelector(getCurrentUser);
  const universe = useAppSelector(getCurrentUniverse);
  const schedules = useAppSelector(({ basket }) => basket.schedules);
  const { youngestChildAge } = useAppSelector(({ basket }) => basket.childrenParams);
  // Starts from the answers in the basket and then stays local until the request is sent.
  const [household, setHousehold] = useState(useAppSelector(({ basket }) => basket.childcareAllowanceParams));
  const isEligible = eligibleForAllowance(universe, schedules, youngestChildAge);
  const { send, isSendingBooking, errors } = useSendBooking(actions.basket.createPotential);

  // As an effect event, this reads the current user and eligibility without being a dependency of
  // the effect. The screen is thus tracked when it mounts, and not again when one of them changes.
  const trackScreen = useEffectEvent(() =>
    trackChildcareAllowanceScreen({ user, mode: 'creation', isEligible }),
  );
  useEffect(() => {
    trackScreen();
  }, []);

  /** Does not reset the basket, because the summary reads the request from there. */
  const confirm = (booking: PotentialRecord) => {
    if (booking.tracked_object_id)
      tryOrReport(() =>
        bookingCreated({ booking, user, currentScreen: 'ChildcareAllowance', mode: 'creation' }),
      );
    // The cached previews date from before this request, so they are dropped and those on display
    // are fetched again.
    queryClient.resetQueries({ queryKey: PENDING_BOOKING_PREVIEWS_QUERY_KEY });
    // Not `isFocused`: the customer may have left this step and opened it again.
    if (navigationRef.getCurrentRoute()?.name === 'ChildcareAllowance')
      navigationRef.navigate('MainStack', { screen: 'ChildcareRecurrentSummary' });
    else addToast({ type: 'success', content: t('.sent') });
  };
  /** Nothing has to be paid yet. */
  const startCreation = async (answers: ChildcareAllowanceParams) => {
    // Regular childcare is always for the customer.
    dispatch(actions.basket.setBasketAttributeValue('customer', getCustomerFromUser(user ?? {})));
    dispatch(actions.basket.setBasketAttributeValue('childcareAllowanceParams', answers));
    // Has to come before the request, so that the check afterwards refers to the session in which
    // it was sent.
    const isSameSession = watchSession();
    // Reads the store directly, because the values selected in the last render do not contain what
    // was just dispatched.
    const booking = await send(store.getState());
    // After a failure there is no booking: the customer stays here, sees the errors and can send
    // again.
    if (booking && isSameSession()) confirm(booking);
  };

  return {
    youngestChildAge,
    isEligible,
    household,
    // Merges, because each question reports only its own field: { maritalStatus } followed by {
    // incomeLevel } ends with both.
    onAnswer: (answers: ChildcareAllowanceParams) => setHousehold({ ...household, ...answers }),
    isScreenLoading: isSendingBooking,
    errors,
    send: () => startCreation(household),
    // Passes an empty object, so answers already given are left out of the request but stay on the
    // screen.
    skip: () => startCreation({}),
  };
};
