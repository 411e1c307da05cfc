/** Minutes between two start times. */
export const WELLNESS_APPOINTMENT_STEP = 30;
export const CHILDCARE_APPOINTMENT_STEP = 15;

/** An appointment costs more when it starts before the first or from the second on. */
export const EARLY_SURCHARGE_END_TIME = '08:00';
export const LATE_SURCHARGE_START_TIME = '20:00';
