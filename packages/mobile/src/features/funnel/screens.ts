/*
 * Collects the screens of the funnel in one object for the navigation. Each entry is a function
 * that returns a component, not the component itself. The components are imported at the top, so
 * these functions don't delay the loading of their modules.
 */
import type { FeatureScreens } from '@/navigation/featureScreens';
import { AppointmentCalendar } from './AppointmentCalendar/AppointmentCalendar';
import { AppointmentCleaningCalendar } from './AppointmentCleaningCalendar/AppointmentCleaningCalendar';
import { AppointmentDay } from './AppointmentDay/AppointmentDay';
import { AppointmentHour } from './AppointmentHour/AppointmentHour';
import { Categories } from './Categories/Categories';
import { CleaningAnimals } from './CleaningAnimals/CleaningAnimals';
import { CleaningDuration } from './CleaningDuration/CleaningDuration';
import { CleaningFrequency } from './CleaningFrequency/CleaningFrequency';
import { CleaningOptions } from './CleaningOptions/CleaningOptions';
import { CleaningPrestationDetailsModal } from './CleaningPrestationDetails/CleaningPrestationDetailsModal';
import { CleaningPrestations } from './CleaningPrestations/CleaningPrestations';
import { CustomerSelection } from './CustomerSelection/CustomerSelection';
import { GoodConductModal } from './GoodConductModal/GoodConductModal';
import { LocationSelection } from './LocationSelection/LocationSelection';
import { Payment } from './Payment/Payment';
import { PrestationDetailsModal } from './PrestationDetailsModal/PrestationDetailsModal';
import { Prestations } from './Prestations/Prestations';
import { PreviousPros } from './PreviousPros/PreviousPros';
import { ProGenderModal } from './ProGenderModal/ProGenderModal';
import { Recap } from './Recap/Recap';
import { SearchPros } from './SearchPros/SearchPros';
import { Summary } from './Summary/Summary';

/**
 * `satisfies` checks the entries against `FeatureScreens` but keeps the exact keys in the type,
 * which an annotation could widen. Each function must return the same component every time: one
 * created inside it would be a new type for React on each call and lose its state.
 */
export const funnelScreens = {
  AppointmentCalendar: () => AppointmentCalendar,
  AppointmentCleaningCalendar: () => AppointmentCleaningCalendar,
  AppointmentDay: () => AppointmentDay,
  AppointmentHour: () => AppointmentHour,
  Categories: () => Categories,
  CleaningAnimals: () => CleaningAnimals,
  CleaningDuration: () => CleaningDuration,
  CleaningFrequency: () => CleaningFrequency,
  CleaningOptions: () => CleaningOptions,
  // The only key that differs from its component's name: the component ends in `Modal`, the key
  // doesn't. Code that looks up this entry needs the shorter form.
  CleaningPrestationDetails: () => CleaningPrestationDetailsModal,
  CleaningPrestations: () => CleaningPrestations,
  CustomerSelection: () => CustomerSelection,
  GoodConductModal: () => GoodConductModal,
  LocationSelection: () => LocationSelection,
  Payment: () => Payment,
  PrestationDetailsModal: () => PrestationDetailsModal,
  Prestations: () => Prestations,
  PreviousPros: () => PreviousPros,
  ProGenderModal: () => ProGenderModal,
  Recap: () => Recap,
  SearchPros: () => SearchPros,
  Summary: () => Summary,
} satisfies FeatureScreens;
