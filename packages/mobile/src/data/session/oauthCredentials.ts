import type { SocialCredentials, SocialProvider } from '@/integrations/social/social';

export type OAuthProvider = SocialProvider;

/** The result of a social login. */
export type OAuthCredentials = SocialCredentials & { provider: OAuthProvider };
