import { isRecurringChildcare } from '@tolvik/common/bookings/recurrence';
import { memo } from 'react';
import {
  useIsEligibleForInstantTaxCreditChildcare,
  useIsEligibleForInstantTaxCreditCleaning,
  useIsInstantTaxCreditInMaintenance,
} from '../taxCredit/useIsEligibleForInstantTaxCredit';
import { type InstantTaxCreditProps, TaxCreditSwitch } from './TaxCreditSwitch';

/** Switches the tax credit of a booking on and off. Not for bookings made for somebody else. */
export const InstantTaxCredit = memo(function InstantTaxCredit({ booking, user }: InstantTaxCreditProps) {
  const { universe, youngest_child_age: youngestChildAge, booking_for_self } = booking;
  const isInMaintenance = useIsInstantTaxCreditInMaintenance();
  const isForCleaning = useIsEligibleForInstantTaxCreditCleaning({ universe });
  const isForChildcare = useIsEligibleForInstantTaxCreditChildcare({
    universe,
    isRecurringChildcare: isRecurringChildcare(booking),
    youngestChildAge,
  });
  if (isInMaintenance || !booking_for_self || !(isForCleaning || isForChildcare)) return null;
  return <TaxCreditSwitch booking={booking} user={user} />;
});
