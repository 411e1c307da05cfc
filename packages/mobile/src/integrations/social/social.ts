import { GoogleSignin } from '@react-native-google-signin/google-signin';
import * as Apple from 'expo-apple-authentication';
import { AccessToken, LoginManager } from 'react-native-fbsdk-next';
import { buildConfig } from '@/core/config/buildConfig';

export type SocialProvider = 'facebook' | 'google' | 'apple';
export type SocialCredentials = {
  accessToken: string;
  /** Facebook only. */
  userID?: string;
  /** Apple only, and only at the first login. */
  firstName?: string;
  lastName?: string;
};

const logInWithFacebook = async (): Promise<SocialCredentials | undefined> => {
  const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
  const token = isCancelled ? null : await AccessToken.getCurrentAccessToken();
  return token?.accessToken && token.userID
    ? { accessToken: token.accessToken, userID: token.userID }
    : undefined;
};

const logInWithGoogle = async (): Promise<SocialCredentials | undefined> => {
  await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  const response = await GoogleSignin.signIn();
  if (response.type === 'cancelled') throw new Error('The Google login was cancelled');
  return response.data.idToken ? { accessToken: response.data.idToken } : undefined;
};

const logInWithApple = async (): Promise<SocialCredentials | undefined> => {
  const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;
  const response = await Apple.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
  const state = await Apple.getCredentialStateAsync(response.user);
  const isAuthorized = state === Apple.AppleAuthenticationCredentialState.AUTHORIZED;
  if (!isAuthorized || !response.identityToken || !response.authorizationCode) return undefined;
  return {
    accessToken: response.identityToken,
    firstName: response.fullName?.givenName || undefined,
    lastName: response.fullName?.familyName || undefined,
  };
};

const LOGINS = { facebook: logInWithFacebook, google: logInWithGoogle, apple: logInWithApple };

export const social = {
  start: (googleClientId: string) => GoogleSignin.configure({ webClientId: googleClientId }),
  /** Opens the provider's login. Returns `undefined` if it ends without usable credentials. */
  logIn: (provider: SocialProvider) => LOGINS[provider](),
  /** Otherwise, the providers would offer this customer's account to the next customer on the phone. */
  logOut: async () => {
    LoginManager.logOut();
    if (!GoogleSignin.hasPreviousSignIn()) return;
    // Signing out fails on Android until Google is configured. The sign-in screens do that, but may not have been
    // opened yet.
    GoogleSignin.configure({ webClientId: buildConfig.GOOGLE_CLIENT_ID });
    await GoogleSignin.signOut();
  },
};
