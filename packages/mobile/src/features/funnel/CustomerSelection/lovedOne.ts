import type { BasketCustomer } from '@tolvik/common/basket/basketState';
import type { Salutation } from '@tolvik/common/texts/translate';
import { firstNameValidator } from '@/ui/inputs/FirstName';
import { lastNameValidator } from '@/ui/inputs/LastName';
import type { CountryCode } from '@/ui/inputs/phone/phoneCountries';
import type { PhoneInputChange } from '@/ui/inputs/phone/readPhoneNumber';

/** Somebody whom the customer books for, as far as the form is filled in. */
export type LovedOne = {
  salutation?: Salutation;
  first_name: string;
  last_name: string;
  phone?: PhoneInputChange;
  /** The country that the number is read for. */
  phoneCountry: CountryCode;
};

/** Nothing while a pro could not address or reach this person. */
export const toBasketCustomer = ({
  salutation,
  first_name,
  last_name,
  phone,
}: LovedOne): BasketCustomer | undefined => {
  const hasName = !firstNameValidator(first_name) && !lastNameValidator(last_name);
  if (!salutation || !hasName || !phone?.isValid || !phone.formattedValue) return undefined;
  return { salutation, first_name, last_name, phone: phone.formattedValue };
};
