import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { extractCleaningPrestationAndOptionsFromBooking } from '@tolvik/common/basket/extractFromBooking';
import { isRecurrentRecurrence, isRecurring } from '@tolvik/common/bookings/recurrence';
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { isCleaningReference, isWellnessReference } from '@tolvik/common/catalogue/universes';
import { getCurrentCurrency } from '@tolvik/common/country';
import { capitalize } from '@tolvik/common/format/capitalize';
import type { CustomerIdentity } from '@/integrations/customerIdentity';
import { facebook } from '@/integrations/facebook/facebook';
import { bookingCreated as trackInMessenger } from '@/integrations/messenger/messengerEvents';
import { tryOrReport } from '@/integrations/tryOrReport';
import {
  AF_NEW_USER,
  AF_PURCHASE,
  getContentType,
  getUniverseTrackingName,
  logAppsflyerEvent,
} from './attributionEvents';
import { logFacebookEvent } from './facebookEvents';
import { gaTrackEvent } from './firebaseEvents';
import { logAmplitudeEvent } from './productAnalytics';

const FB_SUBSCRIBE = 'Subscribe';
const FB_SUBSCRIBE_APP = 'subscribe_app';
const GA_NEW_USER = 'New_User_Created';

/** The customer groups that our advertising campaigns target separately. */
const getGroups = ({ universe, weekly_recurrence, has_membership }: PotentialRecord) => {
  if (isWellnessReference(universe))
    return has_membership ? [['wellness'], ['wellness', 'membership']] : [['wellness']];
  if (isCleaningReference(universe))
    return [['cleaning', isRecurrentRecurrence(weekly_recurrence) ? 'recurring' : 'spot']];
  return [];
};

/** Reports a customer's first booking request to the advertising networks. */
const logNewUser = (booking: PotentialRecord) => {
  const { universe, predicted_ltv } = booking;
  const currency = getCurrentCurrency();

  for (const name of [FB_SUBSCRIBE, `${FB_SUBSCRIBE_APP}_${universe}`])
    logFacebookEvent({ name, valueToSum: predicted_ltv, params: { predicted_ltv, currency } });

  const trackInAttribution = (group: string[]) =>
    logAppsflyerEvent([AF_NEW_USER, ...group].join('_'), {
      predicted_ltv,
      af_content_type: getContentType(booking),
    });
  const trackInFirebase = (group: string[]) =>
    gaTrackEvent([GA_NEW_USER, ...group.map(capitalize)].join('_'), {
      value: predicted_ltv,
      currency,
      predicted_ltv,
    });

  const commonGroups = [[], [getUniverseTrackingName(universe)]];
  commonGroups.forEach(trackInAttribution);
  commonGroups.forEach(trackInFirebase);
  for (const group of getGroups(booking)) {
    trackInAttribution(group);
    trackInFirebase(group);
  }
};

type CreatedBooking = {
  booking: PotentialRecord;
  mode: BasketMode;
  /** The name of the route. */
  currentScreen: string;
  user?: Pick<CustomerIdentity, 'public_id'> | null;
};

const inUnits = (cents: number) => cents / 100;

const getService = (booking: PotentialRecord) =>
  isCleaningReference(booking.universe)
    ? extractCleaningPrestationAndOptionsFromBooking(booking).cleaningPrestation?.reference
    : undefined;

const getConversionProperties = (booking: PotentialRecord) => {
  const { total_price = 0, pro_price_base = 0, promotion } = booking;
  return {
    price: inUnits(total_price),
    potentialName: booking.zoho_name,
    user_email: booking.email,
    revenue: inUnits(total_price - pro_price_base),
    zone: booking.zone,
    giftCard: Boolean(booking.gift_code && booking.gift_value),
    promoCode: Boolean(promotion?.code && promotion.amount),
    recurrence: isRecurring(booking),
    service: getService(booking),
    creationType: booking.creation_type,
    predictedLtv: booking.predicted_ltv,
  };
};

export const bookingCreated = ({ booking, mode, currentScreen, user }: CreatedBooking) => {
  const conversion = {
    userPublicId: user?.public_id,
    universeReference: booking.universe,
    screen: currentScreen,
    mode,
    additionalData: getConversionProperties(booking),
  };
  const { price, recurrence } = conversion.additionalData;
  const currency = getCurrentCurrency();

  logAmplitudeEvent({ eventType: 'PotentialConfirmation', ...conversion });
  if (booking.user_first_potential) {
    logNewUser(booking);
    logAmplitudeEvent({ eventType: 'NewUserCreated', ...conversion });
  }
  tryOrReport(() => facebook.logPurchase(price, currency, { Contents: booking.universe }));
  logAppsflyerEvent(AF_PURCHASE, {
    af_revenue: price,
    af_currency: currency,
    af_content_type: getContentType(booking),
    af_recurrence: recurrence,
  });
  trackInMessenger(booking);
};
