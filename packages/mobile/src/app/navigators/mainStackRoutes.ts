import type { MainStackRouteName } from '@/navigation/params';

/** The routes that open over the one before, which stays visible behind. */
export const MODAL_ROUTES = [
  'AddCreditCardModal',
  'DeleteCreditCardModal',
  'GoodConductModal',
  'ProGenderModal',
  'PromoCodeModal',
] as const satisfies MainStackRouteName[];

type CardRoute = Exclude<MainStackRouteName, (typeof MODAL_ROUTES)[number]>;

/** The routes that fill the phone. A record, so that none is forgotten. */
const CARDS: Record<CardRoute, true> = {
  AccountDeleteConfirmation: true,
  AppointmentCalendar: true,
  AppointmentCleaningCalendar: true,
  AppointmentDay: true,
  AppointmentHour: true,
  BookingProDetails: true,
  BookingStatusDetails: true,
  Categories: true,
  CelebrationOrder: true,
  ChildcareActivities: true,
  ChildcareAllowance: true,
  ChildcareChildSelection: true,
  ChildcarePrestations: true,
  ChildcareRecurrentAppointmentSchedules: true,
  ChildcareRecurrentSummary: true,
  ChildcareSpotAppointment: true,
  CleaningAnimals: true,
  CleaningDuration: true,
  CleaningFrequency: true,
  CleaningOptions: true,
  CleaningPrestations: true,
  CustomerProfile: true,
  CustomerSelection: true,
  Diagnostic: true,
  ForgottenPassword: true,
  NewsfeedArticle: true,
  InstantTaxCreditWebview: true,
  Loader: true,
  LocationSelection: true,
  MembershipManagement: true,
  Payment: true,
  PauseRecurrenceConfirmation: true,
  PauseRecurrencePickDateRange: true,
  Prestations: true,
  PreviousPros: true,
  Recap: true,
  RecurrenceOrderDetails: true,
  SearchPros: true,
  SignIn: true,
  Signup: true,
  SignupChoice: true,
  Summary: true,
  AdministrativeDocuments: true,
  BookingShow: true,
  PaymentMethods: true,
  Sponsorship: true,
  MainTabs: true,
};

export const CARD_ROUTES = Object.keys(CARDS) as CardRoute[];
