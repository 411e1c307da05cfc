/*
 * Builds the API's view of a request and supplies the end time, common fields and pro choices that
 * the view of a session reuses. Stored details are copied first, then joined by values derived
 * from them and from the customer's account. For regular childcare, the start computed from the
 * creation time overrides the stored appointment.
 */
import type { PotentialRecord, Serialized } from '@tolvik/common/bookings/types';
import { addTime } from '../clock.ts';
import type { Multilingual } from '../http/text.ts';
import type { Memory } from '../memory.ts';
import { toProAccount } from '../pros.ts';
import { findPro } from '../records/pros.ts';
import type { BookingDetails, Potential } from './records.ts';
import { cleaningWithOptions } from './services.ts';
import { isRecurringChildcare, isWaiting } from './stages.ts';

/**
 * A missing duration counts as zero, so the end equals the start. A session at 23:30 that lasts 60
 * minutes ends at 00:30 the next day.
 */
export const endOf = ({ appointment, duration }: BookingDetails) =>
  appointment ? addTime(appointment, { minutes: duration ?? 0 }) : null;

/** The fields that requests and orders have in common. */
export const toBookingFields = (
  details: BookingDetails,
  { customer, created_at }: Potential,
  { accounts }: Memory,
) => {
  // The customer may have no account in memory; both pairing flags are then false.
  const account = accounts.get(customer);
  return {
    ...details,
    ends_at: endOf(details),
    prestations_with_options: cleaningWithOptions(details, created_at),
    user: {
      tolvik_care_pairing_initialized: Boolean(account?.user.tolvik_care_pairing_initialized),
      tolvik_care_pairing_done: Boolean(account?.hasTaxCredit),
    },
  };
};

/** Once the customer accepts other pros too, the choice "only" becomes "if_possible". */
export const toProChoices = ({ proChoices, switchedToOtherPros }: Potential) =>
  proChoices.flatMap(({ pro, choice: original }) => {
    // A choice whose pro has no record is dropped through the empty list, so the result can be
    // shorter than the stored choices.
    const found = findPro(pro);
    const choice = switchedToOtherPros && original === 'only' ? 'if_possible' : original;
    return found ? [{ pro: toProAccount(found), choice }] : [];
  });

/**
 * Added to the creation time, so the hour is kept: a request made on a Monday at 10:00 begins two
 * weeks later, on Monday at 10:00.
 */
const DAYS_UNTIL_CHILDCARE = 14;

/** The first day of regular childcare, which is requested without an appointment. */
export const childcareBegins = ({ details, created_at }: Potential) =>
  isRecurringChildcare(details) ? addTime(created_at, { days: DAYS_UNTIL_CHILDCARE }) : undefined;

/** The request in the format of the API. */
export const toPotential = (
  potential: Potential,
  state: Memory,
): Multilingual<Serialized<PotentialRecord>> => ({
  ...toBookingFields(potential.details, potential, state),
  appointment: childcareBegins(potential) ?? potential.details.appointment,
  type: 'potential',
  public_id: potential.public_id,
  stage: potential.stage,
  created_at: potential.created_at,
  no_pro_time: potential.no_pro_time,
  pro_choices: toProChoices(potential),
  change_possible: isWaiting(potential),
  switched_to_preferred_pro_choice: potential.switchedToOtherPros,
});
