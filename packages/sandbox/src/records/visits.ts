import type { PostalAddress } from '@tolvik/common/address';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { addressOf } from '../address.ts';
import { CUSTOMERS } from './customers.ts';

/** A past session. */
export type Visit = {
  customer: string;
  pro: string;
  universe: UniverseReference;
  /** "YYYY-MM-DD HH:mm:ss" */
  appointment: string;
  address: PostalAddress;
};

const PARENTS_HOME: PostalAddress = {
  address: '8 Rue de la Paroisse, 78000 Versailles, France',
  street_number: '8',
  street_name: 'Rue de la Paroisse',
  city: 'Versailles',
  zip_code: '78000',
  lat: 48.8066,
  lng: 2.1335,
};

const homeOf = (customer: string) =>
  addressOf(CUSTOMERS.find(({ user }) => user.public_id === customer)?.user ?? {});

const visits = (
  customer: string,
  list: [monthsAgo: number, pro: string, universe: UniverseReference, address?: PostalAddress][],
): Visit[] =>
  list.map(([monthsAgo, pro, universe, address]) => {
    const month = new Date();
    month.setUTCDate(15);
    month.setUTCMonth(month.getUTCMonth() - monthsAgo);
    const appointment = `${month.toISOString().slice(0, 10)} 10:00:00`;
    return { customer, pro: `pro_${pro}`, universe, appointment, address: address ?? homeOf(customer) };
  });

/** Newest first. */
export const pastVisits = (): Visit[] => [
  ...visits('cus_camille', [
    [1, 'fatou', 'cleaning'],
    [1, 'amelie', 'haircut'],
    [2, 'fatou', 'cleaning'],
    [2, 'yasmine', 'childcare'],
    [3, 'yasmine', 'childcare'],
    [3, 'mei', 'massage', PARENTS_HOME],
    [4, 'sofia', 'cleaning'],
    [6, 'claire', 'haircut'],
    [8, 'karim', 'haircut'],
    [13, 'ines', 'beauty'],
    [14, 'fatou', 'cleaning'],
    [15, 'yasmine', 'childcare'],
  ]),
  ...visits('cus_oliver', [
    [1, 'grace', 'cleaning'],
    [2, 'daniel', 'haircut'],
    [5, 'emily', 'massage'],
  ]),
];
