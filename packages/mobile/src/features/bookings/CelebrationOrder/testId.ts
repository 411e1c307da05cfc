export const CELEBRATION_LOADED_TEST_ID = 'celebration-order-data-loaded';
