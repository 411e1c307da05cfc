import type { BasketMode } from '@tolvik/common/basket/basketModes';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { logAmplitudeEvent } from '../productAnalytics';
import { getMembershipProperties } from './membership';

/** `currentScreen` is the name of the route. */
type OnRoute = { currentScreen: string; universeReference?: string };

export const instantTaxCreditLearnMorePress = ({
  currentScreen,
  universeReference,
  userPublicId,
}: OnRoute & { userPublicId?: string }) =>
  logAmplitudeEvent({
    eventType: 'InstantTaxCreditAddressScreen',
    userPublicId,
    universeReference,
    screen: currentScreen,
    mode: 'creation',
  });

export const trackOpenBasket = ({ currentScreen, universeReference }: OnRoute) =>
  logAmplitudeEvent({ eventType: 'OpenBasket', universeReference, screen: currentScreen });

type CancellationConditions = {
  user?: Pick<CustomerIdentity, 'public_id' | 'membership'> | null;
  universeReference?: string;
  mode: BasketMode;
};

export const trackMoreAboutCancellationConditionsClick = ({
  user,
  universeReference,
  mode,
}: CancellationConditions) =>
  logAmplitudeEvent({
    eventType: 'MoreAboutCancellationConditionsClick',
    userPublicId: user?.public_id,
    universeReference,
    screen: 'Recap',
    mode,
    additionalData: getMembershipProperties(user),
  });

type SameSessionEvent = OnRoute & {
  eventType: 'DuplicateAlertSee' | 'DuplicateAlertClose' | 'DuplicateAlertClick';
  mode: BasketMode;
  userPublicId?: string;
  option?: 'keepGoing' | 'noCancel';
};

/** Tracks the warning about a session that looks like one that is already booked. */
export const sameSessionModalTracking = ({ currentScreen, option, ...event }: SameSessionEvent) =>
  logAmplitudeEvent({ ...event, screen: currentScreen, additionalData: { option } });
