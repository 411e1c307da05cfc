/** The largest size of the code that the first screen needs. Raise these limits only for a good reason. */
export const MAX_GZIPPED_KB = 900;
/**
 * The start time, as a multiple of that of an empty app with the same navigation libraries. Without any change of the
 * code, measurements vary between 1.55 and 1.7.
 */
export const MAX_START_RATIO = 1.8;
