import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import type { TrackLogin } from '../useTrackLogin';
import { SocialButton } from './SocialButton';
import type { Oauth } from './useOauth';
import { useSocialProviders } from './useSocialProviders';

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

type SocialButtonsProps = {
  authType: 'signin' | 'signup';
  oauth: Oauth;
  trackLogin: TrackLogin;
};

const styles = StyleSheet.create({ buttons: { gap: 10 } });

export function SocialButtons({ authType, oauth, trackLogin }: SocialButtonsProps) {
  const providers = useSocialProviders();
  // Prevents a second sign-in while one is pending or has succeeded.
  const isSigningIn = useAppSelector(({ users }) => users.isLoading || users.isSignedIn);

  return (
    <View style={styles.buttons}>
      {providers.map((provider) => {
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
