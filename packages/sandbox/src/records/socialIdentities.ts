/** The profile that Facebook, Google or Apple returns for an access token. */
type SocialProfile = { email?: string; first_name?: string; last_name?: string; salutation?: string };

/**
 * Access tokens for testing the social sign-in. They work for each provider:
 *
 * | token | result |
 * |---|---|
 * | known-camille, known-oliver | signs the demo customer in |
 * | new-lea, new-james | no account yet: the sign-up form opens, filled in with the profile |
 * | no-email | no account yet, and a profile without an e-mail address |
 * | expired | the provider refuses the token |
 * | any other | no account yet, and a profile whose e-mail address is made from the token |
 *
 * After the sign-up, the same token signs the new customer in.
 */
const SOCIAL_PROFILES: Record<string, SocialProfile> = {
  'known-camille': { email: 'camille@tolvik.test', first_name: 'Camille', last_name: 'Laurent' },
  'known-oliver': { email: 'oliver@tolvik.test', first_name: 'Oliver', last_name: 'Bennett' },
  'new-lea': { email: 'lea@social.test', first_name: 'Léa', last_name: 'Moreau', salutation: 'Mme' },
  'new-james': { email: 'james@social.test', first_name: 'James', last_name: 'Taylor', salutation: 'M.' },
  'no-email': { first_name: 'Alex' },
};

export const profileOf = (token: string): SocialProfile | undefined => {
  if (!token || token === 'expired') return;
  if (Object.hasOwn(SOCIAL_PROFILES, token)) return SOCIAL_PROFILES[token];
  const email = `${token.toLowerCase().replace(/[^a-z0-9]+/g, '.')}@social.test`;
  return { email, first_name: 'Alex', last_name: 'Martin' };
};
