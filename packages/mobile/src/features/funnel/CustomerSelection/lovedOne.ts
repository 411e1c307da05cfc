import type { BasketCustomer } from '@tolvik/common/basket/basketState';
import type { Salutation } from '@tolvik/common/texts/translate';
import { describeSkippedFields } from '@/ui/inputs/describeSkippedFields';
import { firstNameValidator, lastNameValidator } from '@/ui/inputs/namedInputs';
import type { CountryCode } from '@/ui/inputs/phone/phoneCountries';
import { getPhoneCountry, type PhoneInputChange, readPhoneNumber } from '@/ui/inputs/phone/readPhoneNumber';

/** The form data of another person whom the customer books for. */
export type LovedOne = {
  salutation?: Salutation;
  first_name: string;
  last_name: string;
  phone?: PhoneInputChange;
  /** The country selected for the phone number. */
  phoneCountry: CountryCode;
};

export const describeSkippedLovedOneFields = ({ salutation, first_name, last_name, phone }: LovedOne) =>
  describeSkippedFields([
    { name: 'salutation', isValid: Boolean(salutation) },
    { name: 'first_name', isValid: !firstNameValidator(first_name) },
    { name: 'last_name', isValid: !lastNameValidator(last_name) },
    { name: 'phone', isValid: Boolean(phone?.isValid) },
  ]);

/** The form for the person in the basket: customers come back to this step after changing an earlier one. */
export const toLovedOne = ({
  salutation,
  first_name = '',
  last_name = '',
  phone,
}: Partial<BasketCustomer>): LovedOne => {
  const phoneCountry = getPhoneCountry(phone);
  return {
    salutation,
    first_name,
    last_name,
    phone: phone ? readPhoneNumber(phone, phoneCountry) : undefined,
    phoneCountry,
  };
};

/** Undefined until the name and the phone number are valid. */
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
