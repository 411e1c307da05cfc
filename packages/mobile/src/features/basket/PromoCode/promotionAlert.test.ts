/*
 * Pins which messages the alert gets for each mix of stored promotion and check error. Without an
 * accepted code the content is a list of lines under type `error`, while an accepted code gives
 * one translated string.
 */
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { ApiError } from '@/core/http/ApiError';
import { getPromotionAlertContent } from './promotionAlert';

const refused = { success: false, code: 'OLD', message: 'This code has expired' };
const refusal = new ApiError('Refused', 422, ['Unknown code', ''], {});

// In the last case the lines of the error come before the stored message, and the blank second
// line of `refusal` must not reach the result.
it.each([
  ['no code', {}, []],
  ['a refused code', { promotion: refused }, ['This code has expired']],
  ['a failed check', { promotion: { ...refused, message: '' }, error: 'No network' }, ['No network']],
  [
    'a refused code whose new check failed',
    { promotion: refused, error: refusal },
    ['Unknown code', 'This code has expired'],
  ],
])('lists the errors of %s', (_, checked, content) => {
  expect(getPromotionAlertContent(checked)).toEqual({ type: 'error', content });
});

it('keeps the success message of an accepted code when a later check fails', () => {
  // The success text is translated, so texts and locale must be set first. The error cases above
  // compare strings taken from their own inputs.
  setI18nConfig({ translations: mobile, locale: 'en' });
  const promotion = { ...refused, success: true, code: 'HELLO' };
  expect(getPromotionAlertContent({ promotion, error: refusal })).toEqual({
    type: 'success',
    content: 'Code HELLO successfully applied 🎉',
  });
});
