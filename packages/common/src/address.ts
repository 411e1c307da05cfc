/** An address that the customer chose. Fields that the address search did not find are absent. */
export type PostalAddress = {
  /** The whole address in one line. */
  address?: string;
  street_number?: string;
  street_name?: string;
  city?: string;
  zip_code?: string;
  lat?: number;
  lng?: number;
  /** How to reach the door: code, floor, lift. */
  address_details?: string | null;
  has_pets?: boolean | null;
};
