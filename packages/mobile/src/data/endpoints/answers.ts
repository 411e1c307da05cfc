/** Most answers hold what was asked for in `data`. */
export type Answer<Data> = { data: Data };

/** Some do so on one day and not on another: `unwrapAnswer` reads both. */
export type Wrapped<Data> = Data | Answer<Data>;
