/*
 * Accepts tracking events and survey scores without storing them.
 */
import { getBodyFields } from '../http/body.ts';
import { type Handlers, invalid } from '../http/response.ts';
import { text } from '../http/text.ts';

/** Tracking events and survey answers. */
export const feedback: Handlers = {
  'POST /tracking_events': () => ({}),

  'POST /net_promoter_scores': (call) => {
    const { score } = getBodyFields(call);
    // Both 0 and 10 are valid scores. The type is checked first, so the string "7" is refused as
    // well.
    if (typeof score !== 'number' || score < 0 || score > 10) {
      throw invalid(text('Donnez une note de 0 à 10', 'Give a score from 0 to 10'));
    }
    return {};
  },
};
