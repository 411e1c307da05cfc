import { translate } from '@tolvik/common/texts/translate';
import type { ApiError } from '@/data/http/ApiError';
import type { OAuthCredentials, OAuthProvider } from '@/data/session/oauthCredentials';
import type { User } from '@/data/session/user';

const t = translate('oauth');
const UNPROCESSABLE = 422;

/** What the provider told of someone who has no account yet. It starts the sign-up form. */
export type PartialUser = Partial<User> & { errors?: string[]; cguChecked?: boolean };

export type ThirdPartyAuth = Omit<Partial<OAuthCredentials>, 'provider'> & {
  provider?: OAuthProvider;
  /** The provider vouches for the customer. */
  authorized: boolean;
  partialUser: PartialUser;
  errors: string[];
};

export type OAuthFailure = {
  errorResponse: Error & Partial<Pick<ApiError, 'status' | 'response'>>;
  /** The customer goes on to the sign-up form instead of being refused. */
  redirectToSignup: boolean;
};

export const initialThirdPartyAuth: ThirdPartyAuth = {
  provider: undefined,
  accessToken: undefined,
  authorized: false,
  partialUser: {},
  errors: [],
};

/** Only the same login goes on: another one must not inherit the profile of the one before. */
export const startThirdPartyAuth = (
  previous: ThirdPartyAuth,
  credentials: OAuthCredentials,
): ThirdPartyAuth => ({
  ...(previous.accessToken === credentials.accessToken ? previous : initialThirdPartyAuth),
  ...credentials,
  errors: [],
});

export const failThirdPartyAuth = (
  auth: ThirdPartyAuth,
  { errorResponse, redirectToSignup }: OAuthFailure,
): ThirdPartyAuth => {
  const provider = auth.provider ? t(`.providers.${auth.provider}`) : '';
  if (errorResponse.status !== UNPROCESSABLE) return { ...auth, errors: [t('.errors.process')] };
  if (!redirectToSignup) return { ...auth, errors: [t('.errors.third_party_connection', { provider })] };

  const partialUser = (errorResponse.response ?? {}) as PartialUser;
  const lacksEmail = !partialUser.email && Boolean(partialUser.errors?.length);
  return {
    ...auth,
    authorized: Boolean(partialUser.email),
    partialUser: { ...partialUser, cguChecked: true },
    errors: lacksEmail ? [t('.errors.minimal_information', { provider })] : [],
  };
};
