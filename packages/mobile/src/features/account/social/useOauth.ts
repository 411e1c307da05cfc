import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useRef, useState } from 'react';
import { buildConfig } from '@/data/config/buildConfig';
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
  const latest = useRef<Attempt>(undefined);

  useEffect(() => {
    attempt(() => social.start(buildConfig.GOOGLE_CLIENT_ID));
    return () => {
      latest.current = undefined;
    };
  }, []);

  const begin = (begun: Attempt) => {
    latest.current = begun;
    setState(begun);
  };

  const logIn = async (thirdPartyCalled: OAuthProvider) => {
    const begun = { thirdPartyCalled };
    begin(begun);
    dispatch(actions.users.forgetThirdPartyAuth());
    const credentials = await attempt(() => social.logIn(thirdPartyCalled));
    if (latest.current !== begun) return;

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
