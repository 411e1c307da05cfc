import type { PostalAddress } from './address';
import { isSupportedCountry } from './country';

/** A suggestion of the address search while the customer types. */
export type AddressSuggestion = { public_id: string; description: string };

type AddressComponent = { types: string[]; long_name: string; short_name: string };

/** The details of a suggestion, as the address search sends them. */
export type AddressDetail = {
  public_id: string;
  types: string[];
  formatted_address: string;
  address_components: AddressComponent[];
  geometry?: { location?: { lat?: number; lng?: number } };
};

/** Spread it over another address to clear the fields that come from the address search. */
export const EMPTY_ADDRESS: PostalAddress = {
  address: undefined,
  street_number: undefined,
  street_name: undefined,
  city: undefined,
  zip_code: undefined,
  lat: undefined,
  lng: undefined,
};

export const findAddressComponent = (
  detail: AddressDetail,
  type: string,
  field: 'long_name' | 'short_name' = 'long_name',
) => detail.address_components.find(({ types }) => types.includes(type))?.[field];

export const buildWoosmapAddress = (detail: AddressDetail): PostalAddress => ({
  address: detail.formatted_address,
  street_name: findAddressComponent(detail, 'route'),
  street_number: findAddressComponent(detail, 'street_number') ?? findAddressComponent(detail, 'premise'),
  city: findAddressComponent(detail, 'locality') ?? findAddressComponent(detail, 'postal_town'),
  zip_code: findAddressComponent(detail, 'postal_codes'),
  lat: detail.geometry?.location?.lat,
  lng: detail.geometry?.location?.lng,
});

/** Precise enough to send a pro there. The address search sends 0 for an unknown coordinate. */
export const isValidWoosmapAddress = (detail: AddressDetail) => {
  const { address, street_name, city, zip_code, lat, lng } = buildWoosmapAddress(detail);
  return (
    detail.types.includes('address') &&
    isSupportedCountry(findAddressComponent(detail, 'country', 'short_name')) &&
    [detail.public_id, address, street_name, city, zip_code, lat, lng].every(Boolean)
  );
};
