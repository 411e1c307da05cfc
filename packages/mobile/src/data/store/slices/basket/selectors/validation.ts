import { localDateTime } from '@tolvik/common/dates/localDateTime';
import type { WithBasket } from '../reducer';
import { areTimeSlotsOutdated, isAppointmentTooSoon } from './appointment';
import type { WithCatalogue } from './universe';

const MAX_AGE_SECONDS = 60;

/** A new validation is running, but the last result still counts. */
export const isValidationRepeated = ({ basket: { potentialValidation } }: WithBasket) =>
  potentialValidation.onGoing && potentialValidation.fetchedAt !== null;

const isResultOutdated = ({ basket }: WithBasket) => {
  const { success, fetchedAt } = basket.potentialValidation;
  return fetchedAt !== null && (!success || localDateTime().diff(fetchedAt, 'second') > MAX_AGE_SECONDS);
};

/**
 * Since the last validation, the customer may have made the same booking on another phone, or the appointment may have
 * become too soon. Call it when the customer presses the button, because it depends on the time.
 */
export const needsNewValidation = (state: WithCatalogue) =>
  isResultOutdated(state) || isAppointmentTooSoon(state) || areTimeSlotsOutdated(state);
