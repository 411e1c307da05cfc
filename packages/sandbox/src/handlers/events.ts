import { createEvents, triggerEvent } from '../events/events.ts';
import { type Call, type Handlers, HttpError } from '../http/response.ts';

const handle = ({ state, params: { name = '', id = '' }, query }: Call) => {
  const known = createEvents(state);
  const pushes = triggerEvent(known, name, id, query.detail ? String(query.detail) : undefined);
  if (!pushes) throw new HttpError(404, { error: `Events: ${Object.keys(known).join(', ')}` });
  return { pushes };
};

/** Lets a developer trigger events from a terminal. */
export const events: Handlers = {
  'POST /sandbox/events/:name': handle,
  'POST /sandbox/events/:name/:id': handle,
};
