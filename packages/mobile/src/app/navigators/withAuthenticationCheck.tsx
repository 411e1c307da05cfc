import type { ComponentType } from 'react';
import { useAppSelector } from '@/data/store/store';
import { SignIn } from '@/features/account/SignIn/SignIn';

/** Shows the sign-in form in place of the screen until the customer is signed in. */
export const withAuthenticationCheck = (Screen: ComponentType) =>
  function AuthenticatedScreen() {
    const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
    return isSignedIn ? <Screen /> : <SignIn />;
  };
