import type { FeatureScreens } from '@/navigation/featureScreens';
import { ChildcareActivities } from './ChildcareActivities/ChildcareActivities';
import { ChildcareAllowance } from './ChildcareAllowance/ChildcareAllowance';
import { ChildcareChildSelection } from './ChildcareChildSelection/ChildcareChildSelection';
import { ChildcarePrestations } from './ChildcarePrestations/ChildcarePrestations';
import { ChildcareRecurrentAppointmentSchedules } from './ChildcareRecurrentAppointmentSchedules/ChildcareRecurrentAppointmentSchedules';
import { ChildcareRecurrentSummary } from './ChildcareRecurrentSummary/ChildcareRecurrentSummary';
import { ChildcareSpotAppointment } from './ChildcareSpotAppointment/ChildcareSpotAppointment';

export const childcareScreens = {
  ChildcareActivities: () => ChildcareActivities,
  ChildcareAllowance: () => ChildcareAllowance,
  ChildcareChildSelection: () => ChildcareChildSelection,
  ChildcarePrestations: () => ChildcarePrestations,
  ChildcareRecurrentAppointmentSchedules: () => ChildcareRecurrentAppointmentSchedules,
  ChildcareRecurrentSummary: () => ChildcareRecurrentSummary,
  ChildcareSpotAppointment: () => ChildcareSpotAppointment,
} satisfies FeatureScreens;
