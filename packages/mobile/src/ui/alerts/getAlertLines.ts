import { getMessages } from '@/core/http/errors';

const getTexts = (value: unknown): string[] => {
  if (value === undefined || value === null || value === '') return [];
  return typeof value === 'object' ? Object.values(value).flatMap(getTexts) : [String(value)];
};

/** One line for each text of an error. The server sends a text, a list, or an object with texts by field. */
export const getAlertLines = (content: unknown) => {
  const lines = getTexts(getMessages(content));
  if (lines.length > 0) return [...new Set(lines)];
  // The store keeps only the texts by field, without the error that contained them.
  return content instanceof Error ? [content.message] : getTexts(content);
};
