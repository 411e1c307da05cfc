/** Only browsers have windows that are wider than a phone. */
export {};
