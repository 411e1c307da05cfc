import { useSyncExternalStore } from 'react';

type Draft = {
  /** Messages that could not be sent, the oldest first. */
  unsent: { sentAt: number; text: string }[];
  typed: string;
};

/** The text that the customer has typed for the pro of each order, until it is sent. */
const drafts = new Map<string, Draft>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};
const notifyListeners = () => {
  for (const listener of listeners) listener();
};

const getText = (orderId: string) => {
  const { unsent = [], typed = '' } = drafts.get(orderId) ?? {};
  return [...unsent.map(({ text }) => text), typed].filter(Boolean).join('\n');
};

export const writeDraft = (orderId: string, typed: string) => {
  drafts.set(orderId, { unsent: [], typed });
  notifyListeners();
};

/** Puts the text of a message that could not be sent in front of what the customer has typed since. */
export const returnToDraft = (orderId: string, text: string, sentAt: number) => {
  const { unsent = [], typed = '' } = drafts.get(orderId) ?? {};
  const all = [...unsent, { sentAt, text }].sort((one, other) => one.sentAt - other.sentAt);
  drafts.set(orderId, { unsent: all, typed });
  notifyListeners();
};

export const clearDrafts = () => {
  drafts.clear();
  notifyListeners();
};

/** Stored outside the component, so that the text survives when the screen unmounts. */
export const useDraft = (orderId: string) => useSyncExternalStore(subscribe, () => getText(orderId));
