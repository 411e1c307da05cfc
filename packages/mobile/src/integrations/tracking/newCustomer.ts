import { isRecurrentRecurrence } from '@tolvik/common/bookings/recurrence';
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { isCleaningReference, isWellnessReference } from '@tolvik/common/catalogue/universes';
import { getCurrentCurrency } from '@tolvik/common/country';
import { capitalize } from '@tolvik/common/format/capitalize';
import { AF_NEW_USER, logAppsflyerEvent } from './attributionEvents';
import { getContentType } from './contentType';
import { logFacebookEvent } from './facebookEvents';
import { gaTrackEvent } from './firebaseEvents';
import { getUniverseTrackingName } from './universeNames';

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
export const logNewUser = (booking: PotentialRecord) => {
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
