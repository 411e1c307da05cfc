import { useSyncExternalStore } from 'react';

/** For each order: the messages that could not be sent, and at the end what the customer has typed since. */
const drafts = new Map<string, string[]>();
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

export const writeDraft = (orderId: string, typed: string) => {
  drafts.set(orderId, [typed]);
  notifyListeners();
};

/** Puts the text of a message that could not be sent in front of what the customer has typed since. */
export const returnToDraft = (orderId: string, text: string) => {
  const texts = drafts.get(orderId) ?? [''];
  drafts.set(orderId, [...texts.slice(0, -1), text, ...texts.slice(-1)]);
  notifyListeners();
};

export const clearDrafts = () => {
  drafts.clear();
  notifyListeners();
};

/** Stored outside the component, so that the text survives when the screen unmounts. */
export const useDraft = (orderId: string) =>
  useSyncExternalStore(subscribe, () => drafts.get(orderId)?.filter(Boolean).join('\n') ?? '');
