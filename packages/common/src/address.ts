/** An address as the customer chose it; a field that the address search could not fill is absent. */
export type PostalAddress = {
  /** The whole address in one line, as the customer reads it. */
  address?: string;
  street_number?: string;
  street_name?: string;
  city?: string;
  zip_code?: string;
  lat?: number;
  lng?: number;
  /** What the pro needs to find the door: code, floor, lift. */
  address_details?: string | null;
  has_pets?: boolean | null;
};
