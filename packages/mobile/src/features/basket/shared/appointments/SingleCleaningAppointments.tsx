import { type CleaningAppointmentsProps, MultipleCleaningAppointments } from './MultipleCleaningAppointments';

/** For a one-off cleaning, or for one session of a regular cleaning. */
export const SingleCleaningAppointments = ({
  appointment,
  appointmentDate,
}: Omit<CleaningAppointmentsProps, 'weeklyRecurrence'>) => (
  <MultipleCleaningAppointments appointment={appointment} appointmentDate={appointmentDate} />
);
