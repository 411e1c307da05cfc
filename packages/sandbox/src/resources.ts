import { addressSearch } from './answers/addressSearch.ts';
import { bookingPreviews } from './answers/bookingPreviews.ts';
import { cancellations } from './answers/cancellations.ts';
import { changeRequests } from './answers/changeRequests.ts';
import { cms } from './answers/cms.ts';
import { config } from './answers/config.ts';
import { counterProposals } from './answers/counterProposals.ts';
import { creditCards } from './answers/creditCards.ts';
import { customerArea } from './answers/customerArea.ts';
import { events } from './answers/events.ts';
import { feedback } from './answers/feedback.ts';
import { geolocation } from './answers/geolocation.ts';
import { history } from './answers/history.ts';
import { memberships } from './answers/memberships.ts';
import { messages, sentPictures } from './answers/messages.ts';
import { notifications } from './answers/notifications.ts';
import { orders } from './answers/orders.ts';
import { pages } from './answers/pages.ts';
import { pauses } from './answers/pauses.ts';
import { pictures } from './answers/pictures.ts';
import { potentials } from './answers/potentials.ts';
import { prestations } from './answers/prestations.ts';
import { promotions } from './answers/promotions.ts';
import { proSearch } from './answers/proSearch.ts';
import { pros } from './answers/pros.ts';
import { sessions } from './answers/sessions.ts';
import { socialSignIn } from './answers/socialSignIn.ts';
import { universes } from './answers/universes.ts';
import { users } from './answers/users.ts';
import type { Answers } from './http/answer.ts';

/** The marketplace API, under /api/v1. */
export const API: Answers = {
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

/** The other servers that the app asks. */
export const OTHER_SERVERS: Answers = {
  ...addressSearch,
  ...cms,
  ...customerArea,
  ...events,
  ...geolocation,
  ...pages,
  ...pictures,
  ...sentPictures,
};
