/*
 * Stores the messages about bookings in one list in memory and reads them back as conversations.
 * The request and the optional pro of a message decide where it appears: one without a pro shows
 * up in the conversation with each pro of that request.
 */
import type { Order } from './bookings/records.ts';
import { now } from './clock.ts';
import { escapeHtml } from './documents/page.ts';
import type { Text } from './http/text.ts';
import type { Memory, Message } from './memory.ts';
import { newId } from './newId.ts';

/**
 * Each line is escaped before it is wrapped, so tags typed by a user show up as text while the
 * paragraphs remain.
 */
const toHtml = (content: string) =>
  content
    .split('\n')
    .map((line) => `<p>${escapeHtml(line)}</p>`)
    .join('');

const bodyOf = (content: string | Text) => ({
  text: content,
  html: typeof content === 'string' ? toHtml(content) : { fr: toHtml(content.fr), en: toHtml(content.en) },
});

type NewMessage = Partial<Pick<Message, 'title' | 'image' | 'emitted_at' | 'user_read'>> & {
  category: Message['category'];
  content: string | Text;
};

export const addMessage = (
  { messages }: Pick<Memory, 'messages'>,
  { potential, pro, details }: Pick<Order, 'potential' | 'details'> & { pro?: string },
  { content, ...message }: NewMessage,
): Message => {
  // Fields from the caller come after the defaults and replace them, for example an earlier
  // emitted_at. The body comes last, since it is derived from the content.
  const written: Message = {
    id: newId('message'),
    potential,
    pro: message.category === 'information' ? undefined : pro,
    user_read: message.category === 'user_to_pro',
    title: null,
    image: null,
    emitted_at: now(details.country_code),
    ...message,
    body: bodyOf(content),
  };
  messages.push(written);
  return written;
};

/** Newest first. */
export const conversationOf = (
  { messages }: Pick<Memory, 'messages'>,
  { potential, pro }: { potential: string; pro?: string },
) =>
  messages
    .filter((message) => message.potential === potential && (!message.pro || message.pro === pro))
    .sort((one, other) => (one.emitted_at < other.emitted_at ? 1 : -1));
