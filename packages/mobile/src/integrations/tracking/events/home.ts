import { toPascalCase } from '@tolvik/common/format/text';
import { logAmplitudeEvent } from '../productAnalytics';
import { screenName } from '../screens';

/** `screen` is the name of the route. */
type OnScreen<Details = unknown> = { screen: string } & Details;

export const trackUniverseCard = ({ screen, universeRef }: OnScreen<{ universeRef: string }>) =>
  logAmplitudeEvent({
    eventType: `${toPascalCase(universeRef)}UniverseCardClick`,
    screen: screenName(screen),
  });

export const trackSpotlight = ({ screen, prestationRef }: OnScreen<{ prestationRef: string }>) =>
  logAmplitudeEvent({
    eventType: 'SpotlightClick',
    screen: screenName(screen),
    additionalData: { prestation: prestationRef },
  });

/** Tracks that the customer has opened the chat with our support. */
export const trackCustomerBot = ({ screen }: OnScreen) =>
  logAmplitudeEvent({ eventType: 'CustomerBotClick', screen: screenName(screen) });

type NewsfeedButton = OnScreen<{
  eventType: 'PreviewButtonClick' | 'ArticleButtonClick';
  newsfeedId: string;
}>;

export const trackNewsfeedButton = ({ screen, eventType, newsfeedId }: NewsfeedButton) =>
  logAmplitudeEvent({ eventType, screen: screenName(screen), additionalData: { id: newsfeedId } });

type Reassurance = OnScreen<{
  eventType: 'SecureBookingClick' | 'VettedProsClick' | 'CancellationClick' | 'InsuranceClick';
}>;

export const trackReassurance = ({ screen, eventType }: Reassurance) =>
  logAmplitudeEvent({ eventType, screen: screenName(screen) });
