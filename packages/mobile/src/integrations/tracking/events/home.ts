import { toPascalCase } from '@tolvik/common/format/text';
import { logAmplitudeEvent } from '../productAnalytics';

/** `screen` is the name of the route. */
type OnScreen<Details = unknown> = { screen: string } & Details;

export const trackUniverseCard = ({ screen, universeRef }: OnScreen<{ universeRef: string }>) =>
  logAmplitudeEvent({
    eventType: `${toPascalCase(universeRef)}UniverseCardClick`,
    screen,
  });

export const trackSpotlight = ({ screen, prestationRef }: OnScreen<{ prestationRef: string }>) =>
  logAmplitudeEvent({
    eventType: 'SpotlightClick',
    screen,
    additionalData: { prestation: prestationRef },
  });

/** Tracks that the customer has opened the chat with our support. */
export const trackCustomerBot = ({ screen }: OnScreen) =>
  logAmplitudeEvent({ eventType: 'CustomerBotClick', screen });

type NewsfeedButton = OnScreen<{
  eventType: 'PreviewButtonClick' | 'ArticleButtonClick';
  newsfeedId: string;
}>;

export const trackNewsfeedButton = ({ screen, eventType, newsfeedId }: NewsfeedButton) =>
  logAmplitudeEvent({ eventType, screen, additionalData: { id: newsfeedId } });

type Reassurance = OnScreen<{
  eventType: 'SecureBookingClick' | 'VettedProsClick' | 'CancellationClick' | 'InsuranceClick';
}>;

export const trackReassurance = ({ screen, eventType }: Reassurance) =>
  logAmplitudeEvent({ eventType, screen });
