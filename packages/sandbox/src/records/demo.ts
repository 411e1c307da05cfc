/*
 * Fills a sandbox's memory with bookings in different stages: requested, accepted, cancelled and
 * done. Each one starts as details from demoBooking, goes through requestBooking, which backdates,
 * prices and publishes it, and in some cases through acceptSoon, whose sessions are then changed
 * or given messages. Dates count from the current day in the customer's country, so the stages
 * stay plausible whenever the demo starts. The ids handed to events belong to bookings published
 * in state, so both arguments of startDemo must concern the same sandbox.
 */
import type { Country } from '@tolvik/common/country';
import { acceptPotential } from '../bookings/acceptPotential.ts';
import { createPotential, publish } from '../bookings/createPotential.ts';
import { pricedOn } from '../bookings/price.ts';
import type { BookingDetails, Order, Potential, ProChoice } from '../bookings/records.ts';
import { addDays, addTime, now, today, weekday } from '../clock.ts';
import { addMessage } from '../conversations.ts';
import type { Events } from '../events/events.ts';
import type { Memory } from '../memory.ts';
import { demoBooking } from './demoBooking.ts';

/** A working day, four to six days from now. */
const nextWorkingDay = (country: Country) => {
  // Six days ahead, then back to Friday from a weekend: from a Monday that is Sunday, minus 2, so
  // four days; from a Sunday it is Saturday, minus 1, so five. Public holidays are not taken into
  // account.
  const day = addDays(today(country), 6);
  return addDays(day, { 6: -1, 0: -2 }[weekday(day)] ?? 0);
};

/** A recent appointment at a plausible hour: this morning, or yesterday evening if it is not noon yet. */
const recentTime = (country: Country) =>
  now(country).slice(11) >= '12:00'
    ? `${today(country)} 10:00:00`
    : `${addDays(today(country), -1)} 18:30:00`;

/**
 * daysAgo has to put the request well before its appointment, because acceptSoon dates the
 * acceptance two hours after the request.
 */
const requestBooking = (
  state: Memory,
  customer: string,
  details: BookingDetails,
  daysAgo = 1,
  proChoices: ProChoice[] = [],
) => {
  const potential = createPotential(customer, details, proChoices);
  potential.created_at = addTime(potential.created_at, { days: -daysAgo });
  // Priced after the shift, so that the price is worked out for the backdated creation time, and
  // before publish, which takes the finished record.
  potential.details = pricedOn(potential.details, potential.created_at);
  return publish(state, potential);
};

/** The pro accepts two hours after the request. */
const acceptSoon = (state: Memory, potential: Potential, pro: string) =>
  acceptPotential(state, potential, pro, undefined, addTime(potential.created_at, { minutes: 120 }));

/** Adds messages to a conversation, oldest first. */
const addConversation = (
  state: Memory,
  order: Order,
  lines: [minutesAgo: number, category: 'pro_to_user' | 'user_to_pro', content: string][],
) => {
  for (const [minutes, category, content] of lines) {
    const emitted_at = addTime(now(order.details.country_code), { minutes: -minutes });
    addMessage(state, order, { category, content, emitted_at });
  }
};

/** A weekly cleaning whose first session is over. */
const addRegularCleaning = (state: Memory) => {
  const cleaning = requestBooking(
    state,
    'cus_camille',
    demoBooking('cus_camille', {
      universe: 'cleaning',
      prestations: [['recurring_house_cleaning', 'ironing']],
      appointment: `${addDays(nextWorkingDay('FR'), -7)} 09:00:00`,
      duration: 150,
      weekly_recurrence: 1,
      comments: 'Le chat s’appelle Moka.',
    }),
    9,
  );
  // The cleaning was requested 9 days ago for a day that is now 1 to 3 days back, so the first
  // session is past and the next is still to come. Unless both sessions exist, the booking is left
  // as accepted, without messages.
  const [first, next] = acceptSoon(state, cleaning, 'pro_fatou');
  if (!first || !next) return;
  first.stage = 'Done';
  first.isReviewed = true;
  addConversation(state, next, [
    [2900, 'user_to_pro', 'Bonjour Fatou, pouvez-vous commencer par la cuisine la prochaine fois ?'],
    [2870, 'pro_to_user', 'Bonjour Camille, bien sûr !'],
    [95, 'pro_to_user', 'Avez-vous encore du produit pour les vitres ? Sinon j’en apporte.'],
  ]);
};

/** Regular childcare before the free meeting with the nanny. */
const addRegularChildcare = (state: Memory) => {
  // Four days of two hours make the 480 minutes of duration, so the two have to be changed
  // together.
  const care = demoBooking('cus_camille', {
    universe: 'childcare',
    prestations: [['recurring_childcare']],
    schedules: (['monday', 'tuesday', 'thursday', 'friday'] as const).map((day) => ({
      weekday: day,
      starts_at: '16:30',
      ends_at: '18:30',
    })),
    duration: 480,
    children_count: 2,
    youngest_child_age: 'between_3_and_6',
    with_homework: true,
  });
  acceptSoon(state, requestBooking(state, 'cus_camille', care, 3), 'pro_yasmine');
};

/** Cancelled on the day of the appointment, which costs a fee. */
const addCancelledManicure = (state: Memory) => {
  // Requested four days ago for two days ago, so that both the request and its acceptance precede
  // the appointment.
  const manicure = demoBooking('cus_camille', {
    universe: 'beauty',
    prestations: [['manicure', 'nail_polish']],
    appointment: `${addDays(today('FR'), -2)} 17:30:00`,
  });
  const [session] = acceptSoon(state, requestBooking(state, 'cus_camille', manicure, 4), 'pro_ines');
  if (session) Object.assign(session, { stage: 'Cancelled', cancellation_fees: 500 });
};

/**
 * Left unaccepted, so that a request for a single pro stays open. The day after a Monday-to-Friday
 * day falls between Tuesday and Saturday, which are Mei's working days.
 */
const addMassageByMeiOnly = (state: Memory) => {
  const massage = demoBooking('cus_camille', {
    universe: 'massage',
    prestations: [['relaxing_massage_60']],
    appointment: `${addDays(nextWorkingDay('FR'), 1)} 20:30:00`,
  });
  requestBooking(state, 'cus_camille', massage, 1, [{ pro: 'pro_mei', choice: 'only' }]);
};

const addBookingsOfCamille = (state: Memory, events: Events) => {
  addRegularCleaning(state);
  addRegularChildcare(state);
  addCancelledManicure(state);
  addMassageByMeiOnly(state);

  const haircut = requestBooking(
    state,
    'cus_camille',
    demoBooking('cus_camille', {
      universe: 'haircut',
      prestations: [['woman_cut', 'woman_shampoo']],
      appointment: `${addDays(nextWorkingDay('FR'), 1)} 18:00:00`,
    }),
  );
  // Comes after requestBooking because the event gets only the id of the published booking.
  events.proOffersOtherTimes(haircut.public_id, 'Je termine plus tard ce jour-là.');

  const massage = requestBooking(
    state,
    'cus_camille',
    demoBooking('cus_camille', {
      universe: 'massage',
      prestations: [['relaxing_massage_60']],
      appointment: recentTime('FR'),
    }),
    2,
  );
  // Requested two days ago, because recentTime can go back to yesterday at 18:30. The session ends
  // through an event here, not by setting its stage directly.
  const [session] = acceptSoon(state, massage, 'pro_mei');
  if (session) events.sessionEnds(session.public_id);
};

const addBookingsOfOliver = (state: Memory) => {
  const cleaning = requestBooking(
    state,
    'cus_oliver',
    demoBooking('cus_oliver', {
      universe: 'cleaning',
      prestations: [['spot_house_cleaning', 'house_cleaning_products']],
      appointment: `${nextWorkingDay('GB')} 10:00:00`,
      duration: 180,
    }),
  );
  // Accepted about 22 hours ago, so the messages of 300 and 40 minutes ago come after the
  // acceptance.
  const [session] = acceptSoon(state, cleaning, 'pro_grace');
  if (session) {
    addConversation(state, session, [
      [300, 'user_to_pro', 'Hi Grace, the concierge has a key for you.'],
      [40, 'pro_to_user', 'Perfect, thank you Oliver. See you soon!'],
    ]);
  }
  // No pro accepts this one, so Oliver also has an open request.
  requestBooking(
    state,
    'cus_oliver',
    demoBooking('cus_oliver', {
      universe: 'massage',
      prestations: [['deep_tissue_massage_60']],
      appointment: `${addDays(nextWorkingDay('GB'), 1)} 19:00:00`,
    }),
  );
};

/** Creates the demo customers' current bookings. */
export const startDemo = (state: Memory, events: Events) => {
  addBookingsOfCamille(state, events);
  addBookingsOfOliver(state);
};
