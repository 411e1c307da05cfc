/** Minutes between two start times. */
export const WELLNESS_APPOINTMENT_STEP = 30;
export const CHILDCARE_APPOINTMENT_STEP = 15;

/**
 * Appointments that start before 08:00, or at 20:00 or later, have a surcharge. The texts `before_8am` and `after_8pm` of
 * `basket.appointment_surcharge` repeat these times.
 */
export const EARLY_SURCHARGE_END_TIME = '08:00';
export const LATE_SURCHARGE_START_TIME = '20:00';
