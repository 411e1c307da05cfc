import type { Booking } from '@tolvik/common/bookings/types';
import { useMemo } from 'react';
import {
  INSTANT_TAX_CREDIT_ACCOUNT_ACTIVATION_LINK,
  INSTANT_TAX_CREDIT_EXT_INFO_LINK,
} from '@/core/config/links';
import { createBookingQueryKey } from '@/data/queries/bookingKeys';
import { queryClient } from '@/data/queries/queryClient';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { openWebPage } from '@/integrations/browser/openAddress';
import { useMainStackNavigation } from '@/navigation/hooks';
import type { ExitEvent } from './AuthenticatedWebview';

/** Messages that the tax credit pages send to the app. */
const OPT_IN = 'instant_tax_credit_opt_in';
export const OPT_OUT = 'instant_tax_credit_opt_out';
const OPEN_GOVERNMENT_INFO = 'instant_tax_credit_government_info';
const OPEN_URSSAF_ACCOUNT_ACTIVATION = 'instant_tax_credit_urssaf_account_activation';

export const useExitEvents = (booking?: Booking): ExitEvent[] => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();

  return useMemo(() => {
    const returnToBooking = () => {
      // The old booking would offer the tax credit again.
      if (booking)
        queryClient.resetQueries({ queryKey: createBookingQueryKey(booking.public_id, booking.type) });
      navigation.goBack();
    };
    const optIn = () => {
      // Refetch the customer, who now has an account for the tax credit: the next booking must not ask for it again.
      dispatch(actions.users.fetchCustomer());
      returnToBooking();
    };
    return [
      { message: OPT_IN, callback: optIn },
      { message: OPT_OUT, callback: returnToBooking },
      { message: OPEN_GOVERNMENT_INFO, callback: () => openWebPage(INSTANT_TAX_CREDIT_EXT_INFO_LINK) },
      {
        message: OPEN_URSSAF_ACCOUNT_ACTIVATION,
        callback: () => openWebPage(INSTANT_TAX_CREDIT_ACCOUNT_ACTIVATION_LINK),
      },
    ];
  }, [booking, dispatch, navigation]);
};
