/** Firebase only accepts event names of up to 40 characters. */
const SHORT_NAMES = new Map([
  ['ChildcareRecurrentAppointmentSchedules', 'RecurrentAptmtSchedules'],
  ['ChildcareSpotAppointment', 'SpotAppointment'],
  ['AppointmentCleaningCalendar', 'AptmtCleaningCalendar'],
]);

/** The name of a route in tracking events. */
export const screenName = (routeName: string) => SHORT_NAMES.get(routeName) ?? routeName;
