import type { CleaningPrestation, PrestationOption } from '../catalogue/types';
import type { OrderRecord, PotentialRecord } from './types';

/** The address of the bookings below. */
export const homeInParis = {
  address: '12 rue de Bretagne, 75003 Paris, France',
  address_details: 'Code 12A34, 3e étage',
  street_number: '12',
  street_name: 'Rue de Bretagne',
  city: 'Paris',
  zip_code: '75003',
  lat: 48.863,
  lng: 2.362,
};

/** Colouring and shampoo for one woman, a cut for another; on a Tuesday, or else on Wednesday. */
export const haircutPotential: PotentialRecord = {
  ...homeInParis,
  type: 'potential',
  public_id: 'potential_haircut',
  stage: 'Received',
  created_at: '2026-06-20 09:00:00',
  universe: 'haircut',
  zone: 2,
  prestations: [['woman_color', 'woman_shampoo'], ['woman_cut']],
  appointment: '2026-07-07 10:30:00',
  other_disponibilities: ['2026-07-08 11:00:00', '2026-07-08 18:30:00'],
  duration: 150,
  weekly_recurrence: null,
  comments: 'Ring twice',
  pro_gender: 'woman',
  booking_for_self: false,
  has_pets: true,
  promotion: { code: 'SUMMER', amount: 1000, relative: false, calculation_type: 'fixed' },
};

export const regularCleaning: CleaningPrestation = {
  reference: 'recurring_house_cleaning',
  title: 'Regular cleaning',
  content: '',
  image_url: '',
  is_popular: true,
  is_recurrent: true,
  pricing: { user_price: 2900, user_price_after_tax: 1450, member_price: 2600, member_price_after_tax: 1300 },
};

export const cleaningOption = (reference: string): PrestationOption => ({
  reference,
  title: reference,
  icon: reference,
  pricing: { user_price: 200, member_price: 200 },
});

/** Every other Monday, with three sessions. */
export const cleaningOrder: OrderRecord = {
  ...homeInParis,
  type: 'order',
  public_id: 'order_cleaning',
  stage: 'Accepted',
  potential: { created_at: '2026-06-01 12:00:00' },
  universe: 'cleaning',
  zone: 1,
  prestations: [[regularCleaning.reference, 'ironing', 'house_cleaning_products']],
  prestations_with_options: [
    {
      prestation: regularCleaning,
      options: [cleaningOption('ironing'), cleaningOption('house_cleaning_products')],
    },
  ],
  appointment: '2026-07-13 09:00:00',
  other_disponibilities: ['2026-07-13 14:00:00'],
  duration: 180,
  weekly_recurrence: 0.5,
  recurrence_orders: [
    { public_id: 'order_first', appointment: '2026-06-29 09:00:00' },
    { public_id: 'order_cleaning', appointment: '2026-07-13 09:00:00' },
    { public_id: 'order_last', appointment: '2026-07-27 09:00:00' },
  ],
  comments: '',
  pro_gender: 'dont_care',
  has_pets: false,
  gift_code: 'GIFT50',
  gift_value: 5000,
};
