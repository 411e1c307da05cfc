/** Pass this as the `delay` of a toast that is added during a screen transition, to show it after the transition. */
export const PAGE_TRANSITION_ANIMATION_MS = 300;

export const TOAST_SHOWN_DURATION_MS = 5000;
/** The duration of the fade-in, and of the fade-out. */
export const TOAST_FADE_DURATION_MS = 300;
