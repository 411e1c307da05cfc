import { useAppSelector } from '@/data/store/store';
import { trackLoginEvent } from '@/integrations/tracking/events/login';
import { useMainStackRoute } from '@/navigation/hooks';

type LoginEventType = Parameters<typeof trackLoginEvent>[0]['eventType'];

/** Tells which control the customer used on the way to an account, and from where the way began. */
export const useTrackLogin = (currentScreen: 'SignIn' | 'SignupChoice' | 'Signup') => {
  const universeReference = useAppSelector(({ basket }) => basket.universe);
  const context = useMainStackRoute<typeof currentScreen>().params?.trackingContext;
  return (eventType: LoginEventType) =>
    trackLoginEvent({ eventType, currentScreen, context, universeReference });
};

export type TrackLogin = ReturnType<typeof useTrackLogin>;
