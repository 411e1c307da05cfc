import { useIsFocused } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { useAppSelector } from '@/data/store/store';
import { SignIn } from '@/features/account/SignIn/SignIn';
import { useCatalogueRetry } from '@/features/account/useCatalogueRetry';

/** Shows the sign-in in place of a screen that is for customers only. */
export const withAuthenticationCheck = (Screen: ComponentType) =>
  function CustomersOnly() {
    const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
    // The customer who signs in here may come from the other country.
    useCatalogueRetry(useIsFocused() && isSignedIn);
    return isSignedIn ? <Screen /> : <SignIn />;
  };
