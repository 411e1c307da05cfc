import type { PricedAppointment } from './types';

type ReducedPrice = Pick<PricedAppointment, 'promotion' | 'giftCard'> & {
  priceBeforeReduction: number;
  durationInHours?: number;
};

const getPromotionValue = (
  { amount, calculation_type }: NonNullable<PricedAppointment['promotion']>,
  price: number,
  durationInHours: number,
) => {
  if (calculation_type === 'per_hour') return amount * durationInHours;
  if (calculation_type === 'percent') return Math.floor((amount * price) / 100);
  return amount;
};

export const calculatePromoAndGiftValues = ({
  priceBeforeReduction,
  promotion,
  giftCard,
  durationInHours = 0,
}: ReducedPrice) => ({
  promoValue: promotion ? getPromotionValue(promotion, priceBeforeReduction, durationInHours) : 0,
  giftValue: giftCard?.value ?? 0,
});
