import { GoogleSignin } from '@react-native-google-signin/google-signin';
import * as Apple from 'expo-apple-authentication';
import { AccessToken, LoginManager } from 'react-native-fbsdk-next';
import { buildConfig } from '@/data/config/buildConfig';
import { withUpdatesPaused } from '@/integrations/updates/pauseUpdates';

export type SocialProvider = 'facebook' | 'google' | 'apple';
export type SocialCredentials = {
  accessToken: string;
  /** Facebook only. */
  userID?: string;
  /** Apple only, and only the first time. */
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
  const answer = await GoogleSignin.signIn();
  if (answer.type === 'cancelled') throw new Error('The Google login was cancelled');
  return answer.data.idToken ? { accessToken: answer.data.idToken } : undefined;
};

const logInWithApple = async (): Promise<SocialCredentials | undefined> => {
  const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;
  const answer = await Apple.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
  const state = await Apple.getCredentialStateAsync(answer.user);
  const isAuthorized = state === Apple.AppleAuthenticationCredentialState.AUTHORIZED;
  if (!isAuthorized || !answer.identityToken || !answer.authorizationCode) return undefined;
  return {
    accessToken: answer.identityToken,
    firstName: answer.fullName?.givenName || undefined,
    lastName: answer.fullName?.familyName || undefined,
  };
};

const LOGINS = { facebook: logInWithFacebook, google: logInWithGoogle, apple: logInWithApple };

export const social = {
  start: (googleClientId: string) => GoogleSignin.configure({ webClientId: googleClientId }),
  /** Runs the provider's own login. Gives nothing when it ends without usable credentials. */
  logIn: (provider: SocialProvider) => withUpdatesPaused(LOGINS[provider]),
  /** Otherwise the next person on this phone would be offered the account of the one before. */
  logOut: async () => {
    LoginManager.logOut();
    if (!GoogleSignin.hasPreviousSignIn()) return;
    // Android refuses until Google is configured, and no sign-in screen may have been open since the launch.
    GoogleSignin.configure({ webClientId: buildConfig.GOOGLE_CLIENT_ID });
    await GoogleSignin.signOut();
  },
};
