import type { NavigatorScreenParams } from '@react-navigation/native';
import type { PausableOrder } from '@tolvik/common/bookings/pausable';
import type { Booking } from '@tolvik/common/bookings/types';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { Prestation } from '@tolvik/common/catalogue/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import type { PrestationPrice } from '@tolvik/common/pricing/types';
import type { ProGender } from '@tolvik/common/pros/types';
import type { BookingParams } from '@/data/queries/bookingKeys';

/** Any screen can set these params on its own route to change the back button in its header. */
export type BackButtonParams = {
  onPrev?: () => void;
  hideBackButton?: boolean;
  screenVariant?: 'transparent';
};

/** Tells the account screens where the customer came from, and which screen to open afterwards. */
export type AccountStepParams = {
  nextScreen?: RouteName;
  context?: string;
  trackingContext?: string;
};

export type BookingNotification = 'order_tip' | 'proposal_exclusive_pro_no_response';

export type BookingsListParams = { Upcoming: undefined; History: undefined };

export type MainTabsParams = {
  Home: { universe?: UniverseReference } | undefined;
  Messages: undefined;
  Bookings: NavigatorScreenParams<BookingsListParams> | undefined;
  MyAccount: { isMembershipDeleted?: boolean } | undefined;
};

export type AdministrativeDocumentsParams = { TaxDocuments: undefined; CafDocuments: undefined };

export type BookingShowTabsParams = { BookingInfos: undefined; BookingMessages: undefined };

export type BookingShowParams = BookingParams & {
  screen?: keyof BookingShowTabsParams;
  notification?: BookingNotification;
  hasCounterProposalBeenAccepted?: boolean;
};

type Routes = {
  AccountDeleteConfirmation: undefined;
  AppointmentCalendar: undefined;
  AppointmentCleaningCalendar: undefined;
  AppointmentDay: undefined;
  AppointmentHour: undefined;
  BookingProDetails: { orderId: string };
  BookingStatusDetails: BookingParams;
  Categories: { universe?: UniverseReference };
  CelebrationOrder: BookingParams;
  ChildcareActivities: undefined;
  ChildcareAllowance: undefined;
  ChildcareChildSelection: undefined;
  ChildcarePrestations: undefined;
  ChildcareRecurrentAppointmentSchedules: undefined;
  ChildcareRecurrentSummary: undefined;
  ChildcareSpotAppointment: undefined;
  CleaningAnimals: undefined;
  CleaningDuration: undefined;
  CleaningFrequency: undefined;
  CleaningOptions: undefined;
  CleaningPrestations: undefined;
  CustomerProfile: undefined;
  CustomerSelection: undefined;
  Diagnostic: undefined;
  ForgottenPassword: undefined;
  NewsfeedArticle: { id: string; redirect: () => void };
  InstantTaxCreditWebview: { booking: Booking; isFromBookingInfosScreen?: boolean };
  Loader: undefined;
  LocationSelection: undefined;
  MembershipManagement: undefined;
  /** No screen opens this route: customers pay on Recap. */
  Payment: undefined;
  PauseRecurrenceConfirmation: { booking: PausableOrder; startDate: DateTime; endDate: DateTime };
  PauseRecurrencePickDateRange: { booking: PausableOrder };
  Prestations: { categoryIndex?: number };
  PreviousPros: { universe?: UniverseReference; nextScreen?: RouteName };
  Recap: undefined;
  RecurrenceOrderDetails: { publicId: string };
  SearchPros: undefined;
  SignIn: AccountStepParams & { email?: string };
  Signup: AccountStepParams;
  SignupChoice: AccountStepParams;
  Summary: undefined;
  AdministrativeDocuments: NavigatorScreenParams<AdministrativeDocumentsParams>;
  BookingShow: BookingShowParams;
  PaymentMethods: undefined;
  Sponsorship: undefined;
  MainTabs: NavigatorScreenParams<MainTabsParams>;
  AddCreditCardModal: undefined;
  DeleteCreditCardModal: { stripeId: string; last4: string };
  GoodConductModal: { onConfirm: () => void };
  ProGenderModal: { onSelect: (gender: ProGender) => void };
  PromoCodeModal: { onSubmit: (code: string) => void };
};

export type MainStackParams = { [Name in keyof Routes]: (Routes[Name] & BackButtonParams) | undefined };

/** The main stack, and the sheets that open above it. */
export type MainNavigatorParams = {
  MainStack: NavigatorScreenParams<MainStackParams> | undefined;
  MembershipPaywall: undefined;
  /** No screen opens this route: CleaningPrestations describes each service in its card. */
  CleaningPrestationDetails: { cleaningPrestationReference: string };
  PrestationDetailsModal: {
    prestation: Prestation;
    /** For the person whose prestations are being chosen. */
    price?: PrestationPrice;
    /** Whether the price depends on the chosen duration. */
    isRangePrice: boolean;
    isChecked: boolean;
    addOrRemovePrestation: (reference: string, isBonus?: boolean) => void;
    hasOrWantsMembership: boolean;
  };
};

export type MainStackRouteName = keyof MainStackParams;

/** A screen of the main stack, or a tab of the home screen. */
export type RouteName = MainStackRouteName | keyof MainTabsParams;
