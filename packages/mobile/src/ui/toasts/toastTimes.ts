/** The `delay` of a toast that is added while another screen comes in: it shows once that one is there. */
export const PAGE_TRANSITION_ANIMATION_MS = 300;

export const TOAST_SHOWN_DURATION_MS = 5000;
/** How long a toast takes to come and to go. */
export const TOAST_FADE_DURATION_MS = 300;
