import { useSyncExternalStore } from 'react';

/** What the customer has written to the pro of each order, as long as the marketplace has not taken it. */
const drafts = new Map<string, string>();
const readers = new Set<() => void>();

const subscribe = (reader: () => void) => {
  readers.add(reader);
  return () => {
    readers.delete(reader);
  };
};
const readAgain = () => {
  for (const reader of readers) reader();
};

const getDraft = (orderId: string) => drafts.get(orderId) ?? '';

export const writeDraft = (orderId: string, text: string) => {
  drafts.set(orderId, text);
  readAgain();
};

/** Leaves what was typed while the message was on its way. */
export const removeSentText = (orderId: string, sent = '') => {
  const draft = getDraft(orderId);
  if (draft.startsWith(sent)) writeDraft(orderId, draft.slice(sent.length));
};

export const clearDrafts = () => {
  drafts.clear();
  readAgain();
};

/** A screen that goes away, or begins anew, leaves the text where it is. */
export const useDraft = (orderId: string) => useSyncExternalStore(subscribe, () => getDraft(orderId));
