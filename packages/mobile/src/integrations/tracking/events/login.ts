import { logAmplitudeEvent } from '../productAnalytics';

type LoginEvent = {
  eventType:
    | 'LogInButtonClick'
    | 'LogInAccountButtonClick'
    | 'LogInFacebookButtonClick'
    | 'LogInGoogleButtonClick'
    | 'LogInAppleButtonClick'
    | 'CreateAccountButtonClick'
    | 'FacebookButtonClick'
    | 'GoogleButtonClick'
    | 'AppleButtonClick'
    | 'EmailButtonClick'
    | 'AlreadySubscribedButtonClick';
  /** The name of the route. */
  currentScreen: string;
  /** The `trackingContext` of the route: where the customer came from. */
  context?: string;
  universeReference?: string;
};

export const trackLoginEvent = ({ eventType, currentScreen, context, universeReference }: LoginEvent) =>
  logAmplitudeEvent({
    eventType,
    universeReference,
    screen: currentScreen,
    additionalData: { context },
  });
