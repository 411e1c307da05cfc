/**
 * Test IDs for the two things that the details need: order and universe.
 */
export const RECURRENCE_ORDER_DETAILS_ORDER_TEST_ID = 'recurrence-order-details-order-loaded';
export const UNIVERSE_LOADED_TEST_ID = 'recurrence-order-details-universe-loaded';
