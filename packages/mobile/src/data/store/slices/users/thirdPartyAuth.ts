import { translate } from '@tolvik/common/texts/translate';
import type { ApiError } from '@/core/http/ApiError';
import type { OAuthCredentials } from '@/data/endpoints/user';
import type { User } from '@/data/session/user';
import type { SocialProvider } from '@/integrations/social/social';

const t = translate('oauth');
const UNPROCESSABLE = 422;

/** The provider's data about a customer without an account. It prefills the sign-up form. */
export type PartialUser = Partial<User> & { errors?: string[]; cguChecked?: boolean };

export type ThirdPartyAuth = Omit<Partial<OAuthCredentials>, 'provider'> & {
  provider?: SocialProvider;
  /** Whether the provider has confirmed the customer's identity. */
  authorized: boolean;
  partialUser: PartialUser;
  errors: string[];
};

export type OAuthFailure = {
  errorResponse: Error & Partial<Pick<ApiError, 'status' | 'response'>>;
  /** Whether to open the sign-up form instead of showing an error. */
  redirectToSignup: boolean;
};

export const initialThirdPartyAuth: ThirdPartyAuth = {
  provider: undefined,
  accessToken: undefined,
  authorized: false,
  partialUser: {},
  errors: [],
};

/** Keeps the profile only for the same login. Another login must not inherit it. */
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
  const isEmailMissing = !partialUser.email && Boolean(partialUser.errors?.length);
  return {
    ...auth,
    authorized: Boolean(partialUser.email),
    partialUser: { ...partialUser, cguChecked: true },
    errors: isEmailMissing ? [t('.errors.minimal_information', { provider })] : [],
  };
};
