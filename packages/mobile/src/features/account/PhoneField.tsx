import { translate } from '@tolvik/common/texts/translate';
import { memo, useCallback, useState } from 'react';
import { InputPhone } from '@/ui/inputs/phone/InputPhone';
import { getPhoneCountry, type PhoneInputChange } from '@/ui/inputs/phone/readPhoneNumber';

const t = translate('inputs.phone');

type PhoneFieldProps = {
  /** Initial value. */
  phone?: string | null;
  error?: string;
  /** Receives the number in international notation (empty if it can't be parsed) and the error message. */
  onChange: (phone: string, error?: string) => void;
  onFocus?: () => void;
};

/** Phone input that keeps the typed text and the selected country in its own state. */
export const PhoneField = memo(function PhoneField({ phone, error, onChange, onFocus }: PhoneFieldProps) {
  const [typed, setTyped] = useState(phone ?? '');
  const [countryCode, setCountryCode] = useState(() => getPhoneCountry(phone));

  const change = useCallback(
    ({ value, formattedValue = '', isValid }: PhoneInputChange) => {
      setTyped(value);
      onChange(formattedValue, isValid ? undefined : t('.errors.invalid'));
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
