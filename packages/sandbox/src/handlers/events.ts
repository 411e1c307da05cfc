/*
 * Triggers named events on request and relays the push notifications that come out of them. The
 * trigger handler runs the event, looks up the customer behind each push and emits it on the
 * shared `state.pushes` emitter under that customer's key. The stream handler listens under the
 * customer in its path, so a push reaches only the streams that are open when it is emitted.
 */
import { PassThrough } from 'node:stream';
import { findOrder, findPotential } from '../bookings/find.ts';
import { createEvents, triggerEvent } from '../events/events.ts';
import { PUSH_TEXTS, type Push } from '../events/push.ts';
import { type Call, type Handlers, HttpError, respond } from '../http/response.ts';
import type { Memory } from '../memory.ts';

const findCustomer = (state: Memory, { type, id }: Push) =>
  (type === 'order' ? findOrder(state, id) : findPotential(state, id)).customer;

const handle = ({ state, params: { name = '', id = '' }, query }: Call) => {
  const known = createEvents(state);
  const pushes = triggerEvent(known, name, id, query.detail ? String(query.detail) : undefined);
  if (!pushes) throw new HttpError(404, { error: `Events: ${Object.keys(known).join(', ')}` });
  for (const push of pushes) state.pushes.emit(findCustomer(state, push), push);
  return { pushes };
};

/** Stays open, and sends the customer's push notifications as server-sent events. */
const streamPushes = ({ state, params: { customer = '' }, language }: Call) => {
  const stream = new PassThrough();
  // The empty line after the data ends one server-sent event; without it the client would keep
  // waiting for more.
  const send = (push: Push) =>
    stream.write(`data: ${JSON.stringify({ push, text: PUSH_TEXTS[push.event][language] })}\n\n`);
  state.pushes.on(customer, send);
  // Without this, each closed connection would leave a listener behind that keeps writing to its
  // dead stream.
  stream.once('close', () => state.pushes.off(customer, send));
  return respond(200, stream, { 'content-type': 'text/event-stream' });
};

/** Lets a developer trigger events from a terminal, and the open app react to them. */
export const events: Handlers = {
  'POST /sandbox/events/:name': handle,
  'POST /sandbox/events/:name/:id': handle,
  'GET /sandbox/pushes/:customer': streamPushes,
};
