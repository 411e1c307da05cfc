/**
 * Names the test IDs for a loaded booking and universe.
 */
export const BOOKING_LOADED_TEST_ID = 'booking-infos-data-loaded';
export const UNIVERSE_LOADED_TEST_ID = 'booking-infos-universe-loaded';
