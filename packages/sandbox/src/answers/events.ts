import { createEvents, setOff } from '../events/events.ts';
import { type Answers, type Call, Refusal } from '../http/answer.ts';

const handle = ({ state, params: { name = '', id = '' }, query }: Call) => {
  const known = createEvents(state);
  const pushes = setOff(known, name, id, query.detail ? String(query.detail) : undefined);
  if (!pushes) throw new Refusal(404, { error: `Events: ${Object.keys(known).join(', ')}` });
  return { pushes };
};

/** For a person at the console, who plays the pros and the bank. */
export const events: Answers = {
  'POST /sandbox/events/:name': handle,
  'POST /sandbox/events/:name/:id': handle,
};
