export const LABEL_ANIMATION_MS = 200;
export const RESTING_LABEL = { fontSize: 15, paddingTop: 8 };
export const ACTIVE_LABEL = { fontSize: 10, paddingTop: 0 };
