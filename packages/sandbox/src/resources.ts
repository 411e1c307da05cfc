import { addressSearch } from './answers/addressSearch.ts';
import { cms } from './answers/cms.ts';
import { config } from './answers/config.ts';
import { customerArea } from './answers/customerArea.ts';
import { feedback } from './answers/feedback.ts';
import { geolocation } from './answers/geolocation.ts';
import { history } from './answers/history.ts';
import { memberships } from './answers/memberships.ts';
import { orders } from './answers/orders.ts';
import { pages } from './answers/pages.ts';
import { pictures } from './answers/pictures.ts';
import { potentials } from './answers/potentials.ts';
import { prestations } from './answers/prestations.ts';
import { pros } from './answers/pros.ts';
import { sessions } from './answers/sessions.ts';
import { socialSignIn } from './answers/socialSignIn.ts';
import { universes } from './answers/universes.ts';
import { users } from './answers/users.ts';
import type { Answers } from './http/answer.ts';

/** The marketplace API, under /api/v1. */
export const API: Answers = {
  ...config,
  ...feedback,
  ...history,
  ...memberships,
  ...orders,
  ...potentials,
  ...prestations,
  ...pros,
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
  ...geolocation,
  ...pages,
  ...pictures,
};
