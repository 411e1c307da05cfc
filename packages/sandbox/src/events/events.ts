import type { Memory } from '../memory.ts';
import { accountEvents } from './accounts.ts';
import type { Push } from './push.ts';
import { requestEvents } from './requests.ts';
import { sessionEvents } from './sessions.ts';

/** Events that the app can't cause itself. Each returns the push notifications that the phone would receive. */
export const createEvents = (state: Memory) => ({
  ...requestEvents(state),
  ...sessionEvents(state),
  ...accountEvents(state),
});

export type Events = ReturnType<typeof createEvents>;

/** Triggers an event by its name, for the HTTP endpoint. */
export const triggerEvent = (
  events: Events,
  name: string,
  id: string,
  detail?: string,
): Push[] | undefined => {
  const event = Object.entries(events).find(([known]) => known === name)?.[1];
  return event?.(id, detail);
};
