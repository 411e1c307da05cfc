export const POTENTIAL_PAUSES_LOADED_TEST_ID = 'booking-infos-potential-pauses-loaded';
