import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/data/config/device';
import { useAppSelector } from '@/data/store/store';
import type { TrackLogin } from '../useTrackLogin';
import { SocialButton } from './SocialButton';
import type { Oauth } from './useOauth';

const EVENTS = {
  signin: {
    facebook: 'LogInFacebookButtonClick',
    google: 'LogInGoogleButtonClick',
    apple: 'LogInAppleButtonClick',
  },
  signup: {
    facebook: 'FacebookButtonClick',
    google: 'GoogleButtonClick',
    apple: 'AppleButtonClick',
  },
} as const;
const PROVIDERS = ['facebook', 'google', 'apple'] as const;

const getProviders = () => (isIOS() ? PROVIDERS : PROVIDERS.filter((provider) => provider !== 'apple'));

type SocialButtonsProps = {
  authType: 'signin' | 'signup';
  oauth: Oauth;
  trackLogin: TrackLogin;
};

const styles = StyleSheet.create({ buttons: { gap: 10 } });

/** One button for each service that an account can be opened with on this phone. */
export function SocialButtons({ authType, oauth, trackLogin }: SocialButtonsProps) {
  // A second sign-in must not overtake the one that the marketplace is answering, or has accepted.
  const isSigningIn = useAppSelector(({ users }) => users.isLoading || users.isSignedIn);

  return (
    <View style={styles.buttons}>
      {getProviders().map((provider) => {
        const isLoading = oauth.thirdPartyCalled === provider && oauth.errors.length === 0;
        return (
          <SocialButton
            key={provider}
            provider={provider}
            authType={authType}
            isLoading={isLoading}
            isDisabled={isSigningIn && !isLoading}
            onPress={() => {
              trackLogin(EVENTS[authType][provider]);
              oauth[`${provider}Login`]();
            }}
          />
        );
      })}
    </View>
  );
}
