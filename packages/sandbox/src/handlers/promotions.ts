import type { Promotion } from '@tolvik/common/pricing/types';
import { ownPotentials } from '../bookings/find.ts';
import { findPromotion } from '../bookings/findPromotion.ts';
import { type Call, type Handlers, invalid } from '../http/response.ts';
import { type Multilingual, type Text, text } from '../http/text.ts';
import type { PromotionCode } from '../records/promotions.ts';

type Basket = { code?: unknown; universe?: unknown; total_price?: unknown };

/** Why the code is refused; undefined if it is valid. */
const getRefusalReason = (call: Call, found: PromotionCode | undefined, basket: Basket): Text | undefined => {
  if (!found) return text('Ce code n’existe pas', 'This code does not exist');
  const { expired, isForFirstBooking, universes, minimumPrice = 0 } = found;
  if (expired) return text('Ce code a expiré', 'This code has expired');
  if (isForFirstBooking && call.account && ownPotentials(call).length > 0) {
    return text('Ce code vaut pour une première réservation', 'This code is for a first booking');
  }
  if (universes && !universes.some((universe) => universe === basket.universe)) {
    return text('Ce code ne vaut pas pour ce service', 'This code is not valid for this service');
  }
  if (Number(basket.total_price) < minimumPrice) {
    const price = minimumPrice / 100;
    return text(`Ce code vaut à partir de ${price} €`, `This code needs a basket of at least £${price}`);
  }
};

export const promotions: Handlers = {
  /** A refused code also gets a 200: the app shows its `message`. */
  'POST /promotions/check': (call): Multilingual<Promotion> => {
    const basket: Basket = call.body ?? {};
    const { code } = basket;
    if (typeof code !== 'string' || !code) {
      throw invalid(text('Saisissez un code', 'Enter a code'));
    }
    const found = findPromotion(call, code);
    const reason = getRefusalReason(call, found, basket);
    return found && !reason
      ? { ...found.reduction, success: true, message: '' }
      : {
          success: false,
          code,
          message: reason ?? '',
          amount: 0,
          relative: false,
          calculation_type: 'fixed',
        };
  },
};
