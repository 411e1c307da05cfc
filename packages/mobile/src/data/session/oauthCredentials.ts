export type OAuthProvider = 'facebook' | 'google' | 'apple';

/** What a social sign-in gave us. */
export type OAuthCredentials = {
  provider: OAuthProvider;
  accessToken: string;
  /** Facebook only. */
  userID?: string;
  /** Apple only, and only the first time. */
  firstName?: string;
  lastName?: string;
};
