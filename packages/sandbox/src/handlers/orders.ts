/*
 * Shows one order to its customer and handles what they can do with it around and after the
 * appointment. Each handler gets the order through `orderInPath`. Those that change it check first
 * whether the action is allowed and throw otherwise, so a refused call changes nothing. They then
 * write to the order object itself.
 */
import { orderInPath } from '../bookings/find.ts';
import { nameServices } from '../bookings/services.ts';
import { isAccepted } from '../bookings/stages.ts';
import { mayBeTipped, toOrder } from '../bookings/toOrder.ts';
import { addTime, now } from '../clock.ts';
import { pdfResponse } from '../documents/pdf.ts';
import { type Handlers, invalid, notFound } from '../http/response.ts';
import { text } from '../http/text.ts';
import { markNotificationsDone } from '../notifications.ts';
import { getPictureUrl } from '../pros.ts';
import { findPro } from '../records/pros.ts';
import { jobTitle } from '../records/titles.ts';

/** When the customer can report a late pro, in minutes after the start. */
const LATE_MINUTES = { from: 5, until: 120 };

/**
 * The same for every pro, since the pro's record is not consulted for it.
 */
const LANGUAGES = [{ name: text('Français', 'French') }, { name: text('Anglais', 'English') }];

export const orders: Handlers = {
  'GET /customer/orders/:id': (call) => ({ data: toOrder(orderInPath(call), call.state) }),

  'PUT /customer/orders/:id/alert_pro_late': (call) => {
    const order = orderInPath(call);
    const { appointment, country_code } = order.details;
    const start = appointment ?? '';
    // Both limits are exclusive. For an appointment at 10:00, a pro can be reported after 10:05
    // and before 12:00, in the local time of the order's country. The order must also have been
    // accepted.
    const isLate =
      isAccepted(order) &&
      addTime(start, { minutes: LATE_MINUTES.from }) < now(country_code) &&
      now(country_code) < addTime(start, { minutes: LATE_MINUTES.until });
    if (!isLate) {
      throw invalid(text('Votre pro n’est pas en retard', 'Your pro is not late'));
    }
    order.pro_late = true;
    return {};
  },

  'POST /customer/orders/:id/tip': (call) => {
    const order = orderInPath(call);
    // A missing amount becomes `NaN` and an empty one 0, and the check below refuses both, as it
    // does 2.5 or -3.
    const amount = Number(call.query.amount);
    // Comes before the check of the amount, so a customer who is too late learns that, even if the
    // amount is wrong as well.
    if (!mayBeTipped(order)) {
      throw invalid(text('Il n’est plus possible de donner un pourboire', 'It is too late for a tip'));
    }
    if (!Number.isInteger(amount) || amount <= 0) {
      throw invalid(text('Ce montant n’est pas valide', 'This amount is not valid'));
    }
    order.tip_amount = amount;
    // The tip settles the order's notifications, so that the app no longer asks for it.
    markNotificationsDone(call.state, order.public_id);
    return { data: toOrder(order, call.state) };
  },

  'GET /customer/orders/:id/pro_account': (call) => {
    const order = orderInPath(call);
    const pro = findPro(order.pro);
    if (!pro) throw notFound(text('Ce pro n’est plus là', 'This pro has left'));
    // The distance is made up from the pro's id, so it stays the same between calls and lies
    // between 1 and 7 km. The pro with id 9 is 9 % 7 + 1 = 3 km away.
    return {
      data: {
        first_name: pro.first_name,
        profile_picture: getPictureUrl(pro),
        universe_title: jobTitle(order.details.universe, pro.gender),
        gender: pro.gender,
        distance_km: (pro.id % 7) + 1,
        age: pro.age,
        intro: pro.intro,
        languages: LANGUAGES,
      },
    };
  },

  'GET /customer/orders/:id/download_invoices': (call) => {
    const { public_id, stage, details } = orderInPath(call);
    // An invoice exists only once the session is done; at every other stage the answer is a 404.
    if (stage !== 'Done') {
      throw notFound(text('Il n’y a pas encore de facture', 'There is no invoice yet'));
    }
    const { language } = call;
    const locale = language === 'fr' ? 'fr-FR' : 'en-GB';
    // The date and the price follow the language of the call, while the currency follows the
    // country of the booking. An English speaker with a French booking sees an English date and
    // euros.
    const date = new Date(details.appointment ?? '').toLocaleDateString(locale, { dateStyle: 'long' });
    // Prices are kept in hundredths, so a total of 4550 is printed as 45.50 in the currency of the
    // booking.
    const price = (details.total_price / 100).toLocaleString(locale, {
      style: 'currency',
      currency: details.country_code === 'GB' ? 'GBP' : 'EUR',
    });
    return pdfResponse(text('Facture', 'Invoice')[language], [
      public_id,
      date,
      nameServices(details)[language],
      `${details.first_name} ${details.last_name}, ${details.address}`,
      text(`Total : ${price}`, `Total: ${price}`)[language],
    ]);
  },
};
