import { type CleaningAppointmentsProps, MultipleCleaningAppointments } from './MultipleCleaningAppointments';

/** For a cleaning that takes place once. */
export const SingleCleaningAppointments = ({
  appointment,
  appointmentDate,
}: Omit<CleaningAppointmentsProps, 'weeklyRecurrence'>) => (
  <MultipleCleaningAppointments appointment={appointment} appointmentDate={appointmentDate} />
);
