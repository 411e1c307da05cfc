import type { MainNavigatorParams, MainStackRouteName, MainTabsParams } from './params';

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

/** For lists of routes. Elsewhere, write the name of the route, so that a search finds all places that open it. */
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

/** The tabs of the home screen. They are nested: to open one, navigate to `MainTabs`. */
export const TABS: Record<keyof MainTabsParams, true> = {
  Home: true,
  Messages: true,
  Bookings: true,
  MyAccount: true,
};

export const isTab = (name: string): name is keyof MainTabsParams => Object.hasOwn(TABS, name);

export type SheetRouteName = Exclude<keyof MainNavigatorParams, 'MainStack'>;

/** Siblings of the main stack, which they cover. */
export const SHEETS: Record<SheetRouteName, true> = {
  MembershipPaywall: true,
  CleaningPrestationDetails: true,
  PrestationDetailsModal: true,
};

export const isSheet = (name: string): name is SheetRouteName => Object.hasOwn(SHEETS, name);

/** The routes of the main stack that open as dialogs: the previous screen stays visible behind them. */
export const MODAL_ROUTES = [
  'AddCreditCardModal',
  'DeleteCreditCardModal',
  'GoodConductModal',
  'ProGenderModal',
  'PromoCodeModal',
] as const satisfies MainStackRouteName[];

const modalRoutes = new Set<string>(MODAL_ROUTES);

export const isModalRoute = (routeName: string) => modalRoutes.has(routeName);
