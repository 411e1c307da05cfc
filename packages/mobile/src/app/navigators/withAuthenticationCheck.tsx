import { useIsFocused } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { useAppSelector } from '@/data/store/store';
import { SignIn } from '@/features/account/SignIn/SignIn';
import { useCatalogueRetry } from '@/features/account/useCatalogueRetry';

/** Shows the sign-in form in place of the screen until the customer is signed in. */
export const withAuthenticationCheck = (Screen: ComponentType) =>
  function AuthenticatedScreen() {
    const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
    // Signing in can change the country, and with it the catalogue.
    useCatalogueRetry(useIsFocused() && isSignedIn);
    return isSignedIn ? <Screen /> : <SignIn />;
  };
