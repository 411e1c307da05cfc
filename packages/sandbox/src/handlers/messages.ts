/*
 * Serves the conversations between customers and pros, and the photos in them. Messages can be
 * read by order or by potential, but are written by order. The content of a photo goes into
 * `state.sentPictures` under a new id, and the message holds just the URL with that id, which the
 * picture route resolves later.
 */
import type { BookingMessage, LatestMessage } from '@tolvik/common/bookings/messages';
import { orderInPath, ownPotentials, potentialInPath } from '../bookings/find.ts';
import { nextOrderOf } from '../bookings/stages.ts';
import { toOrder } from '../bookings/toOrder.ts';
import { addMessage, conversationOf } from '../conversations.ts';
import { getBodyFields, getText } from '../http/body.ts';
import { type Call, type Handlers, invalid, respond } from '../http/response.ts';
import { type Multilingual, sandboxUrl, text } from '../http/text.ts';
import type { Message } from '../memory.ts';
import { newId } from '../newId.ts';

/**
 * Anchored at both ends, so that only these exact image types match; `image/svg+xml`, for example,
 * does not.
 */
const PHOTO = /^image\/(png|jpe?g|webp|gif|heic|heif)$/;

/**
 * Takes `potential` and `pro` out of the stored message, so that they don't reach the app, and
 * adds the `type` that it expects.
 */
const toMessage = ({ potential, pro, ...message }: Message) => ({ ...message, type: 'message' as const });

const keepPicture = async ({ state }: Call, picture: File) => {
  const id = newId('picture');
  // The whole file is read into memory before the URL is returned, so the picture can be fetched
  // as soon as the message is there.
  state.sentPictures.set(id, { type: picture.type, content: Buffer.from(await picture.arrayBuffer()) });
  return sandboxUrl(`/sent-pictures/${id}`);
};

export const messages: Handlers = {
  'GET /customer/messages/orders_latest': (call): Multilingual<LatestMessage>[] =>
    ownPotentials(call)
      .flatMap((potential) => {
        // A booking without a next order, or whose conversation is still empty, adds nothing to
        // the list.
        const order = nextOrderOf(call.state, potential);
        // Takes the first message as the latest, and so depends on `conversationOf` returning the
        // newest one first.
        const latest = order && conversationOf(call.state, order)[0];
        return latest ? [{ ...toMessage(latest), order: toOrder(order, call.state) }] : [];
      })
      .sort((one, other) => other.emitted_at.localeCompare(one.emitted_at)),

  'GET /customer/orders/:id/messages': (call): Multilingual<BookingMessage>[] =>
    conversationOf(call.state, orderInPath(call)).map(toMessage),

  'GET /customer/potentials/:id/messages': (call): Multilingual<BookingMessage>[] =>
    conversationOf(call.state, { potential: potentialInPath(call).public_id }).map(toMessage),

  'POST /customer/orders/:id/messages': async (call): Promise<Multilingual<BookingMessage>> => {
    const order = orderInPath(call);
    const fields = getBodyFields(call);
    const { image } = fields;
    const content = getText(fields, 'message');
    // A file of another type counts as no picture: with a text, the message is sent without it,
    // and without a text it is refused below.
    const picture = image instanceof File && PHOTO.test(image.type) ? image : undefined;
    // Checked before the picture is kept, so that a refused message leaves nothing in memory.
    if (!content && !picture) {
      throw invalid(text('Écrivez un message ou choisissez une photo', 'Write a message or choose a photo'));
    }
    return toMessage(
      addMessage(call.state, order, {
        category: 'user_to_pro',
        content,
        image: picture ? await keepPicture(call, picture) : null,
      }),
    );
  },

  'PUT /customer/orders/:id/messages/mark_as_read': (call) => {
    // Sets the flag on the returned objects themselves, so `conversationOf` has to hand out the
    // stored messages and not copies.
    for (const message of conversationOf(call.state, orderInPath(call))) message.user_read = true;
    return {};
  },
};

/** The photos that customers sent. Their URLs need no session, because the ids can't be guessed. */
export const sentPictures: Handlers = {
  'GET /sent-pictures/:id': ({ state, params }) => {
    const picture = state.sentPictures.get(params.id ?? '');
    if (!picture) return respond(404, { error: 'There is no such picture' });
    return respond(200, picture.content, { 'content-type': picture.type });
  },
};
