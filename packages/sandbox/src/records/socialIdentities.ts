/** What a service such as Facebook, Google or Apple tells about the person behind an access token. */
export type SocialProfile = { email?: string; first_name?: string; last_name?: string; salutation?: string };

/**
 * Access tokens to try the social sign-in with, for every provider:
 *
 * | token | what happens |
 * |---|---|
 * | known-camille, known-oliver | signs the demo customer in |
 * | new-lea, new-james | nobody yet: the sign-up form opens with what the service tells |
 * | no-email | nobody yet, who refused to share the e-mail address |
 * | expired | the service no longer accepts the token |
 * | any other | nobody yet, with an address made of the token |
 *
 * A new person who completed the sign-up is known from then on.
 */
export const SOCIAL_PROFILES: Record<string, SocialProfile> = {
  'known-camille': { email: 'camille@tolvik.test', first_name: 'Camille', last_name: 'Laurent' },
  'known-oliver': { email: 'oliver@tolvik.test', first_name: 'Oliver', last_name: 'Bennett' },
  'new-lea': { email: 'lea@social.test', first_name: 'Léa', last_name: 'Moreau', salutation: 'Mme' },
  'new-james': { email: 'james@social.test', first_name: 'James', last_name: 'Taylor', salutation: 'M.' },
  'no-email': { first_name: 'Alex' },
};

export const profileOf = (token: string): SocialProfile | undefined => {
  if (!token || token === 'expired') return;
  if (Object.hasOwn(SOCIAL_PROFILES, token)) return SOCIAL_PROFILES[token];
  return { email: `${token.toLowerCase().replace(/[^a-z0-9]+/g, '.')}@social.test` };
};
