import { translate } from '@tolvik/common/texts/translate';
import { memo, useCallback, useState } from 'react';
import { InputPhone } from '@/ui/inputs/phone/InputPhone';
import { getPhoneCountry, type PhoneInputChange } from '@/ui/inputs/phone/readPhoneNumber';

const t = translate('inputs.phone');

type PhoneFieldProps = {
  /** The number to begin with. */
  phone?: string | null;
  error?: string;
  /** Given the number in international notation, empty while it can't be read, and what is wrong with it. */
  onChange: (phone: string, error?: string) => void;
  onFocus?: () => void;
};

/** Keeps the number as it is typed, and the country that it is read for. */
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
