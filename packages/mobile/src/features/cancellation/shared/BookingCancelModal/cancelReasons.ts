import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringChildcare, isRecurringCleaning } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import {
  isChildcareReference,
  isCleaningReference,
  isWellnessReference,
} from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import type { SelectOption } from '@/ui/inputs/selectProps';

const t = translate('modals.booking_cancel.cancel_reasons');

/** Whether to cancel one session of a regular booking, or all of them. */
export type RecurrentOrderCancelOption = 'only_this' | 'all';

export type CancelReasonValue =
  | 'unexpected_event'
  | 'confused_about_next_step'
  | 'duplicate'
  | 'wants_other_pro'
  | 'asked_by_pro'
  | 'itc_issue'
  | 'other_solution_other'
  | 'needs_changed'
  | 'too_expensive'
  | 'simulation'
  | 'not_eligible'
  | 'lack_pro_information'
  | 'complicated_management'
  | 'other';

/** If a reason has sub-reasons, the app sends the chosen sub-reason instead of the reason. */
export type CancelReason = SelectOption<CancelReasonValue> & { subReasons: SelectOption[] };

type Cancellation = { booking: Booking; recurrentOrderCancelOption?: RecurrentOrderCancelOption };

const includeIf = (isOffered: boolean, reason: CancelReasonValue) => (isOffered ? [reason] : []);

const getWellnessCancelReasons = (booking: Booking): CancelReasonValue[] =>
  isOrder(booking)
    ? ['unexpected_event', 'duplicate', 'wants_other_pro', 'asked_by_pro', 'other']
    : ['unexpected_event', 'confused_about_next_step', 'duplicate', 'other'];

const getCleaningCancelReasons = ({
  booking,
  recurrentOrderCancelOption,
}: Cancellation): CancelReasonValue[] => {
  const taxCredit = includeIf(isRecurringCleaning(booking), 'itc_issue');
  if (!isOrder(booking))
    return ['unexpected_event', 'confused_about_next_step', 'duplicate', ...taxCredit, 'other'];
  if (recurrentOrderCancelOption === 'only_this')
    return ['unexpected_event', 'duplicate', 'asked_by_pro', 'other'];
  return ['unexpected_event', 'duplicate', 'wants_other_pro', 'asked_by_pro', ...taxCredit, 'other'];
};

const getChildcareCancelReasons = ({
  booking,
  recurrentOrderCancelOption,
}: Cancellation): CancelReasonValue[] => {
  if (!isRecurringChildcare(booking)) return ['other'];
  const commonReasons: CancelReasonValue[] = [
    'other_solution_other',
    'needs_changed',
    'too_expensive',
    ...includeIf(booking.youngest_child_age === 'more_than_6', 'itc_issue'),
  ];
  if (!isOrder(booking)) return [...commonReasons, 'duplicate', 'simulation', 'not_eligible', 'other'];
  // Without sessions, the family and the nanny have not met yet.
  if (!booking.recurrence_orders?.length)
    return [...commonReasons, 'lack_pro_information', 'confused_about_next_step', 'other'];
  if (recurrentOrderCancelOption === 'only_this') return ['unexpected_event', 'other'];
  return [...commonReasons, 'wants_other_pro', 'complicated_management', 'other'];
};

const getReasonValues = (cancellation: Cancellation): CancelReasonValue[] => {
  const { booking } = cancellation;
  if (isWellnessReference(booking.universe)) return getWellnessCancelReasons(booking);
  if (isCleaningReference(booking.universe)) return getCleaningCancelReasons(cancellation);
  return isChildcareReference(booking.universe) ? getChildcareCancelReasons(cancellation) : [];
};

/** Before the first session with a male cleaner, the customer can still ask for a woman. */
const mayPreferWoman = (booking: Booking) =>
  isCleaningReference(booking.universe) &&
  isOrder(booking) &&
  booking.pro?.gender === 'man' &&
  !booking.potential?.has_delivered_orders;

const OTHER_SOLUTIONS = [
  'other_solution_family',
  'other_solution_competitor',
  'other_solution_other',
] as const;

const getSubReasons = (reason: CancelReasonValue, booking: Booking): SelectOption[] => {
  if (reason === 'other_solution_other')
    return OTHER_SOLUTIONS.map((value) => ({ value, label: t(`.${value}.label`) }));
  if (reason !== 'wants_other_pro' || !mayPreferWoman(booking)) return [];
  return [
    { value: 'pro_gender', label: t('.wants_other_pro.second_dropdown.more_confortable_with_female') },
    { value: 'wants_other_pro', label: t('.wants_other_pro.second_dropdown.other') },
  ];
};

/** The texts of two reasons are stored under another name. */
const getTextName = (reason: CancelReasonValue) => {
  if (reason === 'other_solution_other') return 'other_solution';
  return reason === 'not_eligible' ? 'not_eligible_childcare' : reason;
};

/** The reasons to choose from. They depend on the universe, the type and the frequency of the booking. */
export const getCancelReasons = (cancellation: Cancellation): CancelReason[] =>
  getReasonValues(cancellation).map((value) => ({
    value,
    label: t(`.${getTextName(value)}.label`),
    subReasons: getSubReasons(value, cancellation.booking),
  }));
