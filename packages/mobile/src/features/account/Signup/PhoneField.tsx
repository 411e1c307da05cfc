import { memo, useCallback, useState } from 'react';
import { InputPhone } from '@/ui/inputs/phone/InputPhone';
import { getPhoneCountry, type PhoneInputChange } from '@/ui/inputs/phone/readPhoneNumber';

type PhoneFieldProps = {
  /** The number to begin with. */
  phone?: string | null;
  error?: string;
  onChange: (change: PhoneInputChange) => void;
  onFocus?: () => void;
};

/** Keeps the number as it is typed, and the country that it is read for. */
export const PhoneField = memo(function PhoneField({ phone, error, onChange, onFocus }: PhoneFieldProps) {
  const [typed, setTyped] = useState(phone ?? '');
  const [countryCode, setCountryCode] = useState(() => getPhoneCountry(phone));

  const change = useCallback(
    (number: PhoneInputChange) => {
      setTyped(number.value);
      onChange(number);
    },
    [onChange],
  );

  return (
    <InputPhone
      value={typed}
      countryCode={countryCode}
      error={error}
      onChange={change}
      onFocus={onFocus}
      onCountryCodeChange={setCountryCode}
    />
  );
});
