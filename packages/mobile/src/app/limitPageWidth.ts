/** Only browser windows are wider than a phone. */
export {};
