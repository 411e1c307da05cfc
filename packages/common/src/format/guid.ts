/** Unique enough to identify items on one device. Not random enough for tokens or passwords. */
export const guid = () => Date.now().toString(36) + Math.random().toString(36).slice(2);
