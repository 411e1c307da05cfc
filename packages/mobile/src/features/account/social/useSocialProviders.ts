import { useQuery } from '@tanstack/react-query';
import { isIOS } from '@/data/config/device';
import type { OAuthProvider } from '@/data/session/oauthCredentials';
import { trackingTransparency } from '@/integrations/tracking/trackingTransparency';

/** The services that an account can be opened with on this phone. */
export const useSocialProviders = (): OAuthProvider[] => {
  // Read again when the customer comes back to the app, perhaps from the system's settings.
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
