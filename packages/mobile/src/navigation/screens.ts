/** The steps of a booking. They share a header, and are tracked as steps of the booking funnel. */
export const BOOKING_FUNNEL_SCREENS = {
  APPOINTMENT_CALENDAR: 'AppointmentCalendar',
  APPOINTMENT_CLEANING_CALENDAR: 'AppointmentCleaningCalendar',
  APPOINTMENT_DAY: 'AppointmentDay',
  APPOINTMENT_HOUR: 'AppointmentHour',
  CATEGORIES: 'Categories',
  CHILDCARE_ACTIVITIES: 'ChildcareActivities',
  CHILDCARE_ALLOWANCE: 'ChildcareAllowance',
  CHILDCARE_CHILD_SELECTION: 'ChildcareChildSelection',
  CLEANING_ANIMALS: 'CleaningAnimals',
  CLEANING_DURATION: 'CleaningDuration',
  CLEANING_FREQUENCY: 'CleaningFrequency',
  CHILDCARE_PRESTATIONS: 'ChildcarePrestations',
  CHILDCARE_RECURRENT_APPOINTMENT_SCHEDULES: 'ChildcareRecurrentAppointmentSchedules',
  CHILDCARE_SPOT_APPOINTMENT: 'ChildcareSpotAppointment',
  CLEANING_PRESTATIONS: 'CleaningPrestations',
  CLEANING_OPTIONS: 'CleaningOptions',
  INSTANT_TAX_CREDIT_WEBVIEW: 'InstantTaxCreditWebview',
  CUSTOMER_SELECTION: 'CustomerSelection',
  LOCATION_SELECTION: 'LocationSelection',
  MEMBERSHIP_PAYWALL: 'MembershipPaywall',
  PAYMENT: 'Payment',
  PRESTATIONS: 'Prestations',
  PREVIOUS_PRO: 'PreviousPros',
  SEARCH_PROS: 'SearchPros',
  SIGN_IN: 'SignIn',
  SIGNUP_CHOICE: 'SignupChoice',
  SIGNUP: 'Signup',
  SUMMARY: 'Summary',
  RECAP: 'Recap',
} as const;

export const SCREENS = {
  ...BOOKING_FUNNEL_SCREENS,
  ACCOUNT_DELETE_CONFIRMATION: 'AccountDeleteConfirmation',
  ADMINISTRATIVE_DOCUMENTS: 'AdministrativeDocuments',
  NEWSFEED_ARTICLE: 'NewsfeedArticle',
  BOOKING_INFOS: 'BookingInfos',
  BOOKING_MESSAGES: 'BookingMessages',
  BOOKING_SHOW: 'BookingShow',
  BOOKING_STATUS_DETAILS: 'BookingStatusDetails',
  BOOKINGS: 'Bookings',
  CELEBRATION_ORDER: 'CelebrationOrder',
  CLEANING_PRESTATION_DETAILS: 'CleaningPrestationDetails',
  CUSTOMER_PROFILE: 'CustomerProfile',
  DIAGNOSTIC: 'Diagnostic',
  FORGOTTEN_PASSWORD: 'ForgottenPassword',
  LOADER: 'Loader',
  MAIN_TABS: 'MainTabs',
  MY_ACCOUNT: 'MyAccount',
  MESSAGES: 'Messages',
  PAUSE_RECURRENCE_CONFIRMATION: 'PauseRecurrenceConfirmation',
  PAUSE_RECURRENCE_PICK_DATE_RANGE: 'PauseRecurrencePickDateRange',
  PAYMENT_METHODS: 'PaymentMethods',
  PRESTATION_DETAILS_MODAL: 'PrestationDetailsModal',
  SPONSORSHIP: 'Sponsorship',
  TAX_DOCUMENTS: 'TaxDocuments',
  HOME: 'Home',
  UPCOMING: 'Upcoming',
} as const;

const funnelScreens = new Set<string>(Object.values(BOOKING_FUNNEL_SCREENS));

export const isBookingFunnelScreen = (routeName: string) => funnelScreens.has(routeName);

const pauseScreens: string[] = [
  SCREENS.PAUSE_RECURRENCE_PICK_DATE_RANGE,
  SCREENS.PAUSE_RECURRENCE_CONFIRMATION,
];

export const isPauseScreen = (routeName: string) => pauseScreens.includes(routeName);
