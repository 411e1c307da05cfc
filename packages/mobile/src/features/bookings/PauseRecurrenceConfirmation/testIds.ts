/**
 * Holds a test ID as a constant, so that its spelling lives in one place.
 */
export const CANCELLATION_INFO_LOADED = 'cancellation-info-loaded';
