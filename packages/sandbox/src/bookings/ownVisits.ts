import { addressOf } from '../address.ts';
import type { Call } from '../http/response.ts';
import type { Visit } from '../records/visits.ts';
import { ownOrders } from './find.ts';

/** Past sessions, newest first. The previous pros and the certificates are derived from them. */
export const ownVisits = (call: Call): Visit[] =>
  ownOrders(call)
    .filter(({ stage }) => stage === 'Done')
    .map(({ customer, pro, details }) => ({
      customer,
      pro,
      universe: details.universe,
      appointment: details.appointment ?? '',
      address: addressOf(details),
    }))
    .sort((one, other) => other.appointment.localeCompare(one.appointment));
