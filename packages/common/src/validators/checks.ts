import type { PostalAddress } from '../address';
import { type Country, getCurrentCountry } from '../country';
import { parseTime } from '../dates/formatTime';

const ZIP_CODES: Record<Country, RegExp> = {
  FR: /^\d{5}$/,
  GB: /^[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2}$/,
};

/** Words joined by single dots or anything in double quotes, then a domain whose last part has at least 2 characters. */
const EMAIL =
  /^([^<>()[\].,;:\s@"]+(\.[^<>()[\].,;:\s@"]+)*|".+")@([^<>()[\].,;:\s@"]+\.)+[^<>()[\].,;:\s@"]{2,}$/;

type Text = string | null | undefined;

export const validateZipCode = (zipCode: Text) => ZIP_CODES[getCurrentCountry()].test(zipCode ?? '');

/** Complete enough for a pro to find it. The street number is optional. */
export const validateAddress = (address?: PostalAddress | null) =>
  validateZipCode(address?.zip_code) &&
  Boolean(address?.address && address.city && address.street_name) &&
  address?.lat != null &&
  address.lng != null;

export const validateEmail = (email: Text) => EMAIL.test(email ?? '');

export const validateTime = (time: Text) => parseTime(time ?? '').isValid();
