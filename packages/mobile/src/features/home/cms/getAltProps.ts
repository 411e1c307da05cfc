/** Browsers read `aria-label`, phones read `alt`. On phones, screen readers stop even at an empty `alt`. */
export const getAltProps = (alt?: string | null) => ({ alt: alt || undefined, 'aria-label': alt ?? '' });
