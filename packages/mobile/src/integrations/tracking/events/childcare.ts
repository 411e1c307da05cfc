import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { UNIVERSES } from '@tolvik/common/catalogue/references';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { logAmplitudeEvent } from '../productAnalytics';
import { getMembershipProperties } from './membership';

type User = Pick<CustomerIdentity, 'public_id' | 'membership'> | null | undefined;
type ChildcareEvent = {
  eventType: string;
  screen: string;
  user: User;
  mode: BasketMode;
  universeReference?: string;
  additionalData?: Record<string, unknown>;
};

const trackChildcare = ({ user, additionalData, ...event }: ChildcareEvent) =>
  logAmplitudeEvent({
    universeReference: UNIVERSES.CHILDCARE,
    ...event,
    userPublicId: user?.public_id,
    additionalData: { ...getMembershipProperties(user), ...additionalData },
  });

type ChildSelectionContext = { user: User; universeReference?: string; mode: BasketMode };

export const trackMyChildIsUnder3Click = (context: ChildSelectionContext) =>
  trackChildcare({ eventType: 'MyChildIsUnder3Click', screen: 'ChildcareChildSelection', ...context });

type AllowanceScreen = { user: User; mode: BasketMode; isEligible: boolean };

export const trackChildcareAllowanceScreen = ({ user, mode, isEligible }: AllowanceScreen) =>
  trackChildcare({
    eventType: 'CafAllowanceScreen',
    screen: 'ChildcareAllowance',
    user,
    mode,
    additionalData: { isEligible },
  });

const trackRecurrentSummary = (eventType: string, user: User, mode: BasketMode = 'creation') =>
  trackChildcare({ eventType, screen: 'ChildcareRecurrentSummary', user, mode });

export const trackLaunchResearchClick = (user: User) => trackRecurrentSummary('LaunchResearchClick', user);
export const trackBookMeetingClick = (user: User) => trackRecurrentSummary('BookMeetingClick', user);
export const trackChildcareCallMeBackClick = ({ mode, user }: { mode: BasketMode; user: User }) =>
  trackRecurrentSummary('CallMeBackClick', user, mode);
