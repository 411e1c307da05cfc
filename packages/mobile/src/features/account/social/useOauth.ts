import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useState } from 'react';
import { buildConfig } from '@/data/config/buildConfig';
import { createLatestRequest } from '@/data/http/latestRequest';
import type { OAuthCredentials, OAuthProvider } from '@/data/session/oauthCredentials';
import { actions } from '@/data/store/actions';
import type { Operation } from '@/data/store/conventions/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { attempt } from '@/integrations/attempt';
import { social } from '@/integrations/social/social';

const t = translate('oauth');

type Attempt = {
  /** The provider whose login is open, or whose credentials were just sent. */
  thirdPartyCalled?: OAuthProvider;
  /** What the marketplace was asked to sign in with: the screen's own form, or a provider. */
  submitted?: 'form' | OAuthProvider;
  /** Why the provider gave no credentials. */
  error?: string;
};

const notConnected = (provider: OAuthProvider) =>
  t('.errors.not_connected', { provider: t(`.providers.${provider}`) });

/** What went wrong, with the provider or with the marketplace. Then nothing is under way any more. */
const getErrors = ({ submitted, error }: Attempt, refusals: string[]) => {
  if (error) return [error];
  return submitted && submitted !== 'form' ? refusals : [];
};

/** Signs in with another service: its own login first, then `oauthConnect` with what it gave. */
export const useOauth = (oauthConnect: (credentials: OAuthCredentials) => Operation) => {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<Attempt>({});
  const refusals = useAppSelector(({ users }) => users.thirdPartyAuth.errors);
  /** A provider's login can stay open for minutes. Only the last thing that the customer chose may go on. */
  const [choices] = useState(createLatestRequest);

  useEffect(() => {
    attempt(() => social.start(buildConfig.GOOGLE_CLIENT_ID));
    return choices.forget;
  }, [choices]);

  const begin = (begun: Attempt) => {
    setState(begun);
    return choices.begin();
  };

  const logIn = async (thirdPartyCalled: OAuthProvider) => {
    const isLatest = begin({ thirdPartyCalled });
    dispatch(actions.users.forgetThirdPartyAuth());
    const credentials = await attempt(() => social.logIn(thirdPartyCalled));
    if (!isLatest()) return;

    if (credentials) dispatch(oauthConnect({ ...credentials, provider: thirdPartyCalled }));
    setState(
      credentials
        ? { thirdPartyCalled, submitted: thirdPartyCalled }
        : { thirdPartyCalled, error: notConnected(thirdPartyCalled) },
    );
  };

  return {
    ...state,
    errors: getErrors(state, refusals),
    facebookLogin: () => logIn('facebook'),
    googleLogin: () => logIn('google'),
    appleLogin: () => logIn('apple'),
    setSubmitted: (submitted?: Attempt['submitted']) => begin({ submitted }),
  };
};

export type Oauth = ReturnType<typeof useOauth>;
