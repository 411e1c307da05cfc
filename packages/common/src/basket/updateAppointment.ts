/*
 * Computes the next selection of time slots after a tap, without changing the one passed in. The
 * first slot becomes the primary one and later slots are added as secondary ones. The caller has
 * to apply `fieldsToUpdate` as well: an empty object leaves `appointmentNear` as it is, null
 * resets it.
 */
import type { AppointmentSelection } from '../bookings/types';
import type { DateTime } from '../dates/localDateTime';
import type { BasketState } from './basketState';

type Update = {
  appointment: AppointmentSelection;
  fieldsToUpdate: Partial<Pick<BasketState, 'appointmentNear'>>;
};

const selectPrimary = (tapped: DateTime, hasNearPro: boolean, hasNearProToday: boolean): Update => ({
  appointment: { primary: tapped, secondary: [] },
  fieldsToUpdate: hasNearPro || hasNearProToday ? { appointmentNear: hasNearPro } : {},
});

/** A tap selects or deselects a time slot. Deselecting the primary slot also clears the secondary ones. */
export const updateAppointment = (
  { primary, secondary }: AppointmentSelection,
  tapped: DateTime,
  hasNearPro: boolean,
  hasNearProToday: boolean,
): Update => {
  if (!primary) return selectPrimary(tapped, hasNearPro, hasNearProToday);
  if (tapped.isSame(primary)) {
    return { appointment: { primary: null, secondary: [] }, fieldsToUpdate: { appointmentNear: null } };
  }
  // If the filter removed nothing, the tapped slot wasn't selected yet, so it is added at the end.
  const others = secondary.filter((appointment) => !appointment.isSame(tapped));
  const isNew = others.length === secondary.length;
  return {
    appointment: { primary, secondary: isNew ? [...secondary, tapped] : others },
    fieldsToUpdate: {},
  };
};
