import type { BasketState } from '@tolvik/common/basket/basketState';

const HOME = {
  address: '12 Rue des Martyrs, 75009 Paris, France',
  street_number: '12',
  street_name: 'Rue des Martyrs',
  city: 'Paris',
  zip_code: '75009',
  lat: 48.8777,
  lng: 2.3398,
};

/** Partly filled baskets, for tests and screenshots that start in the middle of the booking funnel. */
export const BASKETS = {
  cleaning: {
    universe: 'cleaning',
    zone: 1,
    address: HOME,
    duration: 120,
    weekly_recurrence: 0,
  },
  regularCleaning: {
    universe: 'cleaning',
    zone: 1,
    address: HOME,
    duration: 150,
    cleaningPrestation: {
      reference: 'recurring_house_cleaning',
      title: 'Ménage régulier',
      content: '<p>Chaque semaine</p>',
      image_url: '',
      is_popular: true,
      is_recurrent: true,
      pricing: {
        user_price: 2490,
        user_price_after_tax: 1245,
        member_price: 2490,
        member_price_after_tax: 1245,
      },
    },
  },
  childcare: { universe: 'childcare' },
  regularChildcare: {
    universe: 'childcare',
    zone: 1,
    address: HOME,
    childrenParams: { childrenCount: 2, youngestChildAge: 'between_3_and_6' },
    basketContent: [{ reference: 'babysitting', prestations: ['recurring_childcare'] }],
    schedules: [
      { weekday: 'monday', starts_at: '16:30', ends_at: '19:00' },
      { weekday: 'wednesday', starts_at: '08:00', ends_at: '12:00' },
      { weekday: 'wednesday', starts_at: '14:00', ends_at: '18:30' },
    ],
  },
  babysitting: {
    universe: 'childcare',
    zone: 1,
    address: HOME,
    childrenParams: { childrenCount: 1, youngestChildAge: 'between_3_and_6' },
    basketContent: [{ reference: 'babysitting', prestations: ['babysitting_day'] }],
  },
  massage: {
    universe: 'massage',
    zone: 1,
    address: HOME,
    basketContent: [{ reference: 'massage_woman', prestations: ['relaxing_massage_60'] }],
  },
  haircut: {
    universe: 'haircut',
    zone: 1,
    address: HOME,
    basketContent: [
      { reference: 'woman', prestations: [] },
      { reference: 'man', prestations: [] },
      { reference: 'woman', prestations: [] },
    ],
  },
  beauty: {
    universe: 'beauty',
    zone: 1,
    address: HOME,
    basketContent: [{ reference: 'bodycare', prestations: ['manicure'] }],
  },
} satisfies Record<string, Partial<BasketState>>;

/** The last step before the booking of a massage, on a fixed date. */
export const MASSAGE_RECAP = {
  route: 'Recap',
  basket: BASKETS.massage,
  appointment: '2027-03-05 10:00:00',
} as const;
