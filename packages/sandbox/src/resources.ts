import { addressSearch } from './handlers/addressSearch.ts';
import { bookingPreviews } from './handlers/bookingPreviews.ts';
import { cancellations } from './handlers/cancellations.ts';
import { changeRequests } from './handlers/changeRequests.ts';
import { cms } from './handlers/cms.ts';
import { config } from './handlers/config.ts';
import { counterProposals } from './handlers/counterProposals.ts';
import { creditCards } from './handlers/creditCards.ts';
import { customerArea } from './handlers/customerArea.ts';
import { events } from './handlers/events.ts';
import { feedback } from './handlers/feedback.ts';
import { geolocation } from './handlers/geolocation.ts';
import { history } from './handlers/history.ts';
import { memberships } from './handlers/memberships.ts';
import { messages, sentPictures } from './handlers/messages.ts';
import { notifications } from './handlers/notifications.ts';
import { orders } from './handlers/orders.ts';
import { pages } from './handlers/pages.ts';
import { pauses } from './handlers/pauses.ts';
import { pictures } from './handlers/pictures.ts';
import { potentials } from './handlers/potentials.ts';
import { prestations } from './handlers/prestations.ts';
import { promotions } from './handlers/promotions.ts';
import { proSearch } from './handlers/proSearch.ts';
import { pros } from './handlers/pros.ts';
import { sessions } from './handlers/sessions.ts';
import { socialSignIn } from './handlers/socialSignIn.ts';
import { universes } from './handlers/universes.ts';
import { users } from './handlers/users.ts';
import type { Handlers } from './http/response.ts';

/** The marketplace API, under /api/v1. */
export const API: Handlers = {
  ...bookingPreviews,
  ...cancellations,
  ...changeRequests,
  ...config,
  ...counterProposals,
  ...creditCards,
  ...feedback,
  ...history,
  ...memberships,
  ...messages,
  ...notifications,
  ...orders,
  ...pauses,
  ...potentials,
  ...prestations,
  ...promotions,
  ...pros,
  ...proSearch,
  ...sessions,
  ...socialSignIn,
  ...universes,
  ...users,
};

/** The other servers that the app sends requests to. */
export const OTHER_SERVERS: Handlers = {
  ...addressSearch,
  ...cms,
  ...customerArea,
  ...events,
  ...geolocation,
  ...pages,
  ...pictures,
  ...sentPictures,
};
