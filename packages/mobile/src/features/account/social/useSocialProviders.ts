import { useQuery } from '@tanstack/react-query';
import { isIOS } from '@/core/config/device';
import type { SocialProvider } from '@/integrations/social/social';
import { trackingTransparency } from '@/integrations/tracking/trackingTransparency';

/** The social logins that this device supports. */
export const useSocialProviders = (): SocialProvider[] => {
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
