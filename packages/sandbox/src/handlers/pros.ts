import type { TimeSlots } from '@tolvik/common/bookings/types';
import type { ProAccount, ShareablePro } from '@tolvik/common/pros/types';
import { ownPastSessions } from '../bookings/find.ts';
import { addTime, dayOf, now } from '../clock.ts';
import type { Call, Handlers } from '../http/response.ts';
import { getPictureUrl, getProfileUrl, isAnyProFree, toProAccount } from '../pros.ts';
import { findOffer } from '../records/catalogue/catalogue.ts';
import { minimumAppointment } from '../records/catalogue/toUniverse.ts';
import { findPro } from '../records/pros.ts';
import { servedZone } from '../records/zones.ts';

const SLOT_MINUTES = 30;
const DAYS_SHOWN = 14;

/** The pros who came to this customer, latest first, with their number of visits. */
const previousPros = (call: Call) => {
  const counts = new Map<string, number>();
  for (const { pro } of ownPastSessions(call)) counts.set(pro, (counts.get(pro) ?? 0) + 1);
  return [...counts].flatMap(([publicId, count]) => {
    const pro = findPro(publicId);
    return pro ? [{ pro, count }] : [];
  });
};

export const pros: Handlers = {
  'GET /customer/pro_accounts/check_availability': ({ country, query }) => ({
    data: {
      available:
        findOffer(country, query.universe) !== undefined &&
        servedZone(country, String(query.zip_code ?? '')) !== undefined,
    },
  }),

  'GET /customer/pro_accounts/previous': (call): { data: ProAccount[] } => ({
    data: previousPros(call)
      .filter(({ pro }) => pro.universes.some((universe) => universe === call.query.universe))
      .map(({ pro }) => toProAccount(pro)),
  }),

  'GET /customer/pro_accounts/shareable': (call): ShareablePro[] =>
    previousPros(call)
      .filter(({ pro }) => pro.status === 'valid')
      .map(({ pro, count }) => ({
        reference: pro.public_id,
        first_name: pro.first_name,
        gender: pro.gender,
        average_rating: pro.rating,
        user_orders_count: count,
        profile_picture: getPictureUrl(pro),
        profile_url: getProfileUrl(pro),
        universes: pro.universes,
      })),

  /** A time slot is closed if no pro of the universe and of the chosen gender is free. */
  'GET /customer/time_slots': ({ country, query }): { data: TimeSlots } => {
    const offer = findOffer(country, query.universe);
    if (!offer) return { data: { closed_time_slots: [] } };
    const earliest = minimumAppointment(offer, now(country));
    const wished = typeof query.date === 'string' ? dayOf(query.date) : '';
    const first = wished > dayOf(earliest) ? `${wished} 00:00:00` : earliest;
    const search = { country, universe: offer.reference, gender: query.pro_gender };
    const [opening, closing] = offer.hours;
    const closed: string[] = [];
    for (let minutes = 0; minutes < DAYS_SHOWN * 24 * 60; minutes += SLOT_MINUTES) {
      const time = addTime(first, { minutes });
      const hour = Number(time.slice(11, 13));
      if (hour >= opening && hour < closing && !isAnyProFree(search, time)) closed.push(time);
    }
    return {
      data: {
        min_appointment: earliest,
        min_appointment_delay: offer.noticeHours * 60,
        closed_time_slots: closed,
      },
    };
  },
};
