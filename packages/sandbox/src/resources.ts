import { config } from './answers/config.ts';
import { prestations } from './answers/prestations.ts';
import { sessions } from './answers/sessions.ts';
import { universes } from './answers/universes.ts';
import { users } from './answers/users.ts';
import type { Answers } from './http/answer.ts';

/** The marketplace API, under /api/v1. */
export const API: Answers = {
  ...config,
  ...universes,
  ...prestations,
  ...users,
  ...sessions,
};

/** The other servers that the app asks, each under a folder of its own. */
export const OTHER_SERVERS: Answers = {};
