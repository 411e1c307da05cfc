import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useState } from 'react';
import { buildConfig } from '@/core/config/buildConfig';
import { createLatestRequest } from '@/core/http/latestRequest';
import type { OAuthCredentials } from '@/data/endpoints/user';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { type SocialProvider, social } from '@/integrations/social/social';
import { tryOrReport } from '@/integrations/tryOrReport';

const t = translate('oauth');

type Attempt = {
  /** The provider whose login dialog is open, or whose credentials were just sent. */
  thirdPartyCalled?: SocialProvider;
  /** How the latest sign-in request was made: with the form of the screen, or with a provider. */
  submitted?: 'form' | SocialProvider;
  /** Set if the provider returned no credentials. */
  error?: string;
};

const getNotConnectedError = (provider: SocialProvider) =>
  t('.errors.not_connected', { provider: t(`.providers.${provider}`) });

/** Errors of the provider or of our server. If there are any, the attempt is over. */
const getErrors = ({ submitted, error }: Attempt, serverErrors: string[]) => {
  if (error) return [error];
  return submitted && submitted !== 'form' ? serverErrors : [];
};

/** Social login: opens the provider's login dialog, then passes its credentials to `oauthConnect`. */
export const useOauth = (oauthConnect: (credentials: OAuthCredentials) => Thunk) => {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<Attempt>({});
  const serverErrors = useAppSelector(({ users }) => users.thirdPartyAuth.errors);
  /** A provider's login dialog can stay open for minutes. Only the customer's latest attempt counts. */
  const [latestAttempt] = useState(createLatestRequest);

  useEffect(() => {
    tryOrReport(() => social.start(buildConfig.GOOGLE_CLIENT_ID));
    return latestAttempt.forget;
  }, [latestAttempt]);

  const startAttempt = (newState: Attempt) => {
    setState(newState);
    return latestAttempt.begin();
  };

  const logIn = async (thirdPartyCalled: SocialProvider) => {
    const isLatest = startAttempt({ thirdPartyCalled });
    dispatch(actions.users.forgetThirdPartyAuth());
    const credentials = await tryOrReport(() => social.logIn(thirdPartyCalled));
    if (!isLatest()) return;

    if (credentials) dispatch(oauthConnect({ ...credentials, provider: thirdPartyCalled }));
    setState(
      credentials
        ? { thirdPartyCalled, submitted: thirdPartyCalled }
        : { thirdPartyCalled, error: getNotConnectedError(thirdPartyCalled) },
    );
  };

  return {
    ...state,
    errors: getErrors(state, serverErrors),
    facebookLogin: () => logIn('facebook'),
    googleLogin: () => logIn('google'),
    appleLogin: () => logIn('apple'),
    setSubmitted: (submitted?: Attempt['submitted']) => startAttempt({ submitted }),
  };
};

export type Oauth = ReturnType<typeof useOauth>;
