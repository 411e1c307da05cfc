import { translate } from '@tolvik/common/texts/translate';
import { memo, useCallback, useState } from 'react';
import { InputPhone } from '@/ui/inputs/phone/InputPhone';
import type { CountryCode } from '@/ui/inputs/phone/phoneCountries';
import { getPhoneCountry, type PhoneInputChange } from '@/ui/inputs/phone/readPhoneNumber';

const t = translate('inputs.phone');

type PhoneFieldProps = {
  /** Shown until the customer edits the number. */
  phone?: string | null;
  error?: string;
  /** Receives the number in international notation (empty if it can't be parsed) and the error message. */
  onChange: (phone: string, error?: string) => void;
  onFocus?: () => void;
};

/** Phone input that keeps the typed text and the selected country in its own state. */
export const PhoneField = memo(function PhoneField({ phone, error, onChange, onFocus }: PhoneFieldProps) {
  const [typed, setTyped] = useState<string>();
  const [chosenCountry, setChosenCountry] = useState<CountryCode>();
  const countryCode = chosenCountry ?? getPhoneCountry(phone);

  const change = useCallback(
    ({ value, formattedValue = '', isValid }: PhoneInputChange) => {
      setTyped(value);
      // Otherwise the country would change with the digits.
      setChosenCountry((chosen) => chosen ?? countryCode);
      onChange(formattedValue, isValid ? undefined : t('.errors.invalid'));
    },
    [countryCode, onChange],
  );

  return (
    <InputPhone
      value={typed ?? phone ?? ''}
      countryCode={countryCode}
      error={error}
      onChange={change}
      onFocus={onFocus}
      onCountryCodeChange={setChosenCountry}
    />
  );
});
