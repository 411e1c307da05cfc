import type { SocialCredentials, SocialProvider } from '@/integrations/social/social';

export type OAuthProvider = SocialProvider;

/** What a social sign-in gave us. */
export type OAuthCredentials = SocialCredentials & { provider: OAuthProvider };
