import type { SocialCredentials, SocialProvider } from '@/integrations/social/social';

/** The result of a social login. */
export type OAuthCredentials = SocialCredentials & { provider: SocialProvider };
