import type { ComponentType } from 'react';
import { Diagnostic } from '@/app/diagnostic/Diagnostic';
import { Loader } from '@/app/launch/Loader';
import { AccountDeleteConfirmation } from '@/features/account/AccountDeleteConfirmation/AccountDeleteConfirmation';
import { AdministrativeDocumentsTabsNavigator } from '@/features/account/AdministrativeDocuments/AdministrativeDocumentsTabsNavigator';
import { CustomerProfile } from '@/features/account/CustomerProfile/CustomerProfile';
import { ForgottenPassword } from '@/features/account/ForgottenPassword/ForgottenPassword';
import { SignIn } from '@/features/account/SignIn/SignIn';
import { Signup } from '@/features/account/Signup/Signup';
import { SignupChoice } from '@/features/account/SignupChoice/SignupChoice';
import { Sponsorship } from '@/features/account/Sponsorship/Sponsorship';
import type { MainStackRouteName } from '@/navigation/params';
import { MainTabs } from './MainTabs';
import { Placeholder } from './Placeholder';

const MODAL_ROUTES = [
  'AddCreditCardModal',
  'DeleteCreditCardModal',
  'GoodConductModal',
  'ProGenderModal',
  'PromoCodeModal',
] as const satisfies MainStackRouteName[];

type ModalRoute = (typeof MODAL_ROUTES)[number];

/** Asked for when its route opens: the launch does not wait for the code of every screen. */
type GetScreen = () => ComponentType;

const notBuiltYet: GetScreen = () => Placeholder;

/** The screen of each route that fills the phone. */
export const CARD_SCREENS: Record<Exclude<MainStackRouteName, ModalRoute>, GetScreen> = {
  AccountDeleteConfirmation: () => AccountDeleteConfirmation,
  AppointmentCalendar: notBuiltYet,
  AppointmentCleaningCalendar: notBuiltYet,
  AppointmentDay: notBuiltYet,
  AppointmentHour: notBuiltYet,
  BookingProDetails: notBuiltYet,
  BookingStatusDetails: notBuiltYet,
  Categories: notBuiltYet,
  CelebrationOrder: notBuiltYet,
  ChildcareActivities: notBuiltYet,
  ChildcareAllowance: notBuiltYet,
  ChildcareChildSelection: notBuiltYet,
  ChildcarePrestations: notBuiltYet,
  ChildcareRecurrentAppointmentSchedules: notBuiltYet,
  ChildcareRecurrentSummary: notBuiltYet,
  ChildcareSpotAppointment: notBuiltYet,
  CleaningAnimals: notBuiltYet,
  CleaningDuration: notBuiltYet,
  CleaningFrequency: notBuiltYet,
  CleaningOptions: notBuiltYet,
  CleaningPrestations: notBuiltYet,
  CustomerProfile: () => CustomerProfile,
  CustomerSelection: notBuiltYet,
  Diagnostic: () => Diagnostic,
  ForgottenPassword: () => ForgottenPassword,
  NewsfeedArticle: notBuiltYet,
  InstantTaxCreditWebview: notBuiltYet,
  Loader: () => Loader,
  LocationSelection: notBuiltYet,
  MembershipManagement: notBuiltYet,
  Payment: notBuiltYet,
  PauseRecurrenceConfirmation: notBuiltYet,
  PauseRecurrencePickDateRange: notBuiltYet,
  Prestations: notBuiltYet,
  PreviousPros: notBuiltYet,
  Recap: notBuiltYet,
  RecurrenceOrderDetails: notBuiltYet,
  SearchPros: notBuiltYet,
  SignIn: () => SignIn,
  Signup: () => Signup,
  SignupChoice: () => SignupChoice,
  Summary: notBuiltYet,
  AdministrativeDocuments: () => AdministrativeDocumentsTabsNavigator,
  BookingShow: notBuiltYet,
  PaymentMethods: notBuiltYet,
  Sponsorship: () => Sponsorship,
  MainTabs: () => MainTabs,
};

/** The screens that open over the one before, which stays visible behind. */
export const MODAL_SCREENS: Record<ModalRoute, GetScreen> = {
  AddCreditCardModal: notBuiltYet,
  DeleteCreditCardModal: notBuiltYet,
  GoodConductModal: notBuiltYet,
  ProGenderModal: notBuiltYet,
  PromoCodeModal: notBuiltYet,
};
