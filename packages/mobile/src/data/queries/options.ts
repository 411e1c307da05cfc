/** With `enabled: false`, a query waits until its data is needed. */
export type QueryOptions = { enabled?: boolean };
