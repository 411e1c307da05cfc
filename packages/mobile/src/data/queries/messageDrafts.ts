import { useSyncExternalStore } from 'react';

/** The text that the customer has typed for the pro of each order, until it has been sent. */
const drafts = new Map<string, string>();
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

const getDraft = (orderId: string) => drafts.get(orderId) ?? '';

export const writeDraft = (orderId: string, text: string) => {
  drafts.set(orderId, text);
  notifyListeners();
};

/** Keeps the text that the customer has typed while the message was being sent. */
export const removeSentText = (orderId: string, sent = '') => {
  const draft = getDraft(orderId);
  if (draft.startsWith(sent)) writeDraft(orderId, draft.slice(sent.length));
};

export const clearDrafts = () => {
  drafts.clear();
  notifyListeners();
};

/** Stored outside the component, so that the text survives when the screen unmounts. */
export const useDraft = (orderId: string) => useSyncExternalStore(subscribe, () => getDraft(orderId));
