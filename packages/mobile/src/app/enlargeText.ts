/** Phones enlarge text by themselves. */
export {};
