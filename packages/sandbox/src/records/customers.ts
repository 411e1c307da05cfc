import type { Account } from '../accounts.ts';

/** Credentials of the French demo customer, who is a member of the club. */
export const CAMILLE = { email: 'camille@tolvik.test', password: 'bonjour2024' };

/** Credentials of the British demo customer. */
export const OLIVER = { email: 'oliver@tolvik.test', password: 'hello2024' };

/** One demo customer for each country. */
export const CUSTOMERS: Account[] = [
  {
    password: CAMILLE.password,
    user: {
      public_id: 'cus_camille',
      email: CAMILLE.email,
      salutation: 'Mme',
      first_name: 'Camille',
      last_name: 'Laurent',
      phone: '+33612345678',
      date_of_birth: '1988-04-12',
      company: null,
      country_code: 'FR',
      address: '12 Rue des Martyrs, 75009 Paris, France',
      street_number: '12',
      street_name: 'Rue des Martyrs',
      city: 'Paris',
      zip_code: '75009',
      lat: 48.8778,
      lng: 2.3396,
      address_details: 'Code 12B45, 3e étage gauche',
      has_pets: true,
      pro_account: null,
      membership: {
        public_id: 'mem_camille',
        origin: 'paid',
        status: 'active',
        created_at: '2024-03-04 10:12:00',
        has_subscription_id: true,
      },
      sponsorship: { code: 'CAMILLE5' },
      last_order_review: null,
      tolvik_care_pairing_initialized: false,
    },
  },
  {
    password: OLIVER.password,
    user: {
      public_id: 'cus_oliver',
      email: OLIVER.email,
      salutation: 'M.',
      first_name: 'Oliver',
      last_name: 'Bennett',
      phone: '+447400123456',
      date_of_birth: '1985-09-30',
      company: null,
      country_code: 'GB',
      address: '24 Marylebone High Street, London W1U 4PQ, United Kingdom',
      street_number: '24',
      street_name: 'Marylebone High Street',
      city: 'London',
      zip_code: 'W1U 4PQ',
      lat: 51.5195,
      lng: -0.1515,
      address_details: 'Second floor, ring twice',
      has_pets: false,
      pro_account: null,
      membership: null,
      sponsorship: { code: 'OLIVER5' },
      last_order_review: null,
      tolvik_care_pairing_initialized: false,
    },
  },
];
