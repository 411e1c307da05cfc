import { getMessages } from '@/data/http/errors';

const getTexts = (value: unknown): string[] => {
  if (value === undefined || value === null || value === '') return [];
  return typeof value === 'object' ? Object.values(value).flatMap(getTexts) : [String(value)];
};

/** One line for each text that a failure carries, in whatever form the marketplace sent them. */
export const getAlertLines = (content: unknown) => {
  const lines = getTexts(getMessages(content));
  if (lines.length > 0) return [...new Set(lines)];
  // What is left is the texts by field, without their error: the store keeps them so.
  return content instanceof Error ? [content.message] : getTexts(content);
};
