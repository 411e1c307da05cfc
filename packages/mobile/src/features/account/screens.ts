import type { FeatureScreens } from '@/navigation/featureScreens';
import { AccountDeleteConfirmation } from './AccountDeleteConfirmation/AccountDeleteConfirmation';
import { AdministrativeDocumentsTabsNavigator } from './AdministrativeDocuments/AdministrativeDocumentsTabsNavigator';
import { CustomerProfile } from './CustomerProfile/CustomerProfile';
import { ForgottenPassword } from './ForgottenPassword/ForgottenPassword';
import { Menu } from './Menu/Menu';
import { SignIn } from './SignIn/SignIn';
import { Signup } from './Signup/Signup';
import { SignupChoice } from './SignupChoice/SignupChoice';
import { Sponsorship } from './Sponsorship/Sponsorship';

export const accountScreens = {
  AccountDeleteConfirmation: () => AccountDeleteConfirmation,
  AdministrativeDocuments: () => AdministrativeDocumentsTabsNavigator,
  CustomerProfile: () => CustomerProfile,
  ForgottenPassword: () => ForgottenPassword,
  MyAccount: () => Menu,
  SignIn: () => SignIn,
  Signup: () => Signup,
  SignupChoice: () => SignupChoice,
  Sponsorship: () => Sponsorship,
} satisfies FeatureScreens;
