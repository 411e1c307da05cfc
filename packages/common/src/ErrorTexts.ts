/** Error messages from the server: a list, or messages by field. */
export type ErrorTexts = string[] | Record<string, unknown>;
