import { useAppSelector } from '@/data/store/store';
import { trackLoginEvent } from '@/integrations/tracking/events/login';
import { useMainStackRoute } from '@/navigation/hooks';

type LoginEventType = Parameters<typeof trackLoginEvent>[0]['eventType'];

/** Tracks the buttons of the sign-in and sign-up screens, with the context in which the screen was opened. */
export const useTrackLogin = (currentScreen: 'SignIn' | 'SignupChoice' | 'Signup') => {
  const universeReference = useAppSelector(({ basket }) => basket.universe);
  const context = useMainStackRoute<typeof currentScreen>().params?.trackingContext;
  return (eventType: LoginEventType) =>
    trackLoginEvent({ eventType, currentScreen, context, universeReference });
};

export type TrackLogin = ReturnType<typeof useTrackLogin>;
