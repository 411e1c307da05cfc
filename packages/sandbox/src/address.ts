import type { PostalAddress } from '@tolvik/common/address';

/** The location alone, without the notes for the pro. */
export const PLACE_FIELDS = [
  'address',
  'street_number',
  'street_name',
  'city',
  'zip_code',
  'lat',
  'lng',
] as const;
export const ADDRESS_FIELDS = [...PLACE_FIELDS, 'address_details', 'has_pets'] as const;

/** The address fields of a customer or a booking. */
export const addressOf = (record: Record<string, unknown>): PostalAddress =>
  Object.fromEntries(ADDRESS_FIELDS.map((field) => [field, record[field]]));
