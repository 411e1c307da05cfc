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
import type { MainStackParams } from '@/navigation/params';
import { MainTabs } from './MainTabs';
import { Placeholder } from './Placeholder';

type MainStackRoute = keyof MainStackParams;

const MODAL_ROUTES = [
  'AddCreditCardModal',
  'DeleteCreditCardModal',
  'GoodConductModal',
  'ProGenderModal',
  'PromoCodeModal',
] as const satisfies MainStackRoute[];

type ModalRoute = (typeof MODAL_ROUTES)[number];

/** The screen of each route that fills the phone. */
export const CARD_SCREENS: Record<Exclude<MainStackRoute, ModalRoute>, ComponentType> = {
  AccountDeleteConfirmation,
  AppointmentCalendar: Placeholder,
  AppointmentCleaningCalendar: Placeholder,
  AppointmentDay: Placeholder,
  AppointmentHour: Placeholder,
  BookingProDetails: Placeholder,
  BookingStatusDetails: Placeholder,
  Categories: Placeholder,
  CelebrationOrder: Placeholder,
  ChildcareActivities: Placeholder,
  ChildcareAllowance: Placeholder,
  ChildcareChildSelection: Placeholder,
  ChildcarePrestations: Placeholder,
  ChildcareRecurrentAppointmentSchedules: Placeholder,
  ChildcareRecurrentSummary: Placeholder,
  ChildcareSpotAppointment: Placeholder,
  CleaningAnimals: Placeholder,
  CleaningDuration: Placeholder,
  CleaningFrequency: Placeholder,
  CleaningOptions: Placeholder,
  CleaningPrestations: Placeholder,
  CustomerProfile,
  CustomerSelection: Placeholder,
  Diagnostic,
  ForgottenPassword,
  NewsfeedArticle: Placeholder,
  InstantTaxCreditWebview: Placeholder,
  Loader,
  LocationSelection: Placeholder,
  MembershipManagement: Placeholder,
  Payment: Placeholder,
  PauseRecurrenceConfirmation: Placeholder,
  PauseRecurrencePickDateRange: Placeholder,
  Prestations: Placeholder,
  PreviousPros: Placeholder,
  Recap: Placeholder,
  RecurrenceOrderDetails: Placeholder,
  SearchPros: Placeholder,
  SignIn,
  Signup,
  SignupChoice,
  Summary: Placeholder,
  AdministrativeDocuments: AdministrativeDocumentsTabsNavigator,
  BookingShow: Placeholder,
  PaymentMethods: Placeholder,
  Sponsorship,
  MainTabs,
};

/** The screens that open over the one before, which stays visible behind. */
export const MODAL_SCREENS: Record<ModalRoute, ComponentType> = {
  AddCreditCardModal: Placeholder,
  DeleteCreditCardModal: Placeholder,
  GoodConductModal: Placeholder,
  ProGenderModal: Placeholder,
  PromoCodeModal: Placeholder,
};
