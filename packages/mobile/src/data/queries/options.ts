/** What a screen may change about a query: mostly, that it waits until it is needed. */
export type QueryOptions = { enabled?: boolean };
