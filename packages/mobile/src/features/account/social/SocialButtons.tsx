import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/config/device';
import type { SocialProvider } from '@/integrations/social/social';
import { trackingTransparency } from '@/integrations/tracking/trackingTransparency';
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

type SocialButtonsProps = {
  authType: 'signin' | 'signup';
  oauth: Oauth;
  trackLogin: TrackLogin;
};

const styles = StyleSheet.create({ buttons: { gap: 10 } });

/** The social logins that this device supports. */
const useSocialProviders = (): SocialProvider[] => {
  // Refetched when the app returns to the foreground: the customer may have changed the system settings.
  const { data: mayTrack } = useQuery({
    queryKey: ['mayTrack'],
    queryFn: async () => (await trackingTransparency.getStatus()) === 'authorized',
    initialData: false,
    enabled: isIOS(),
  });
  if (!isIOS()) return ['facebook', 'google'];
  // On iPhones, Facebook gives an access token only to apps that may track the customer.
  return mayTrack ? ['facebook', 'google', 'apple'] : ['google', 'apple'];
};

export function SocialButtons({ authType, oauth, trackLogin }: SocialButtonsProps) {
  const providers = useSocialProviders();

  return (
    <View style={styles.buttons}>
      {providers.map((provider) => (
        <SocialButton
          key={provider}
          provider={provider}
          authType={authType}
          isLoading={oauth.thirdPartyCalled === provider && oauth.errors.length === 0}
          onPress={() => {
            trackLogin(EVENTS[authType][provider]);
            oauth[`${provider}Login`]();
          }}
        />
      ))}
    </View>
  );
}
