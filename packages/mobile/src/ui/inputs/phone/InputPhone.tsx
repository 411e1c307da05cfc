import { translate } from '@tolvik/common/texts/translate';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/typography/Text';
import { Input, type InputProps } from '../Input';
import { CountryPicker } from './CountryPicker';
import { type CountryCode, getCountryName, getFlag } from './phoneCountries';
import { type PhoneInputChange, readPhoneNumber } from './readPhoneNumber';

type InputPhoneProps = Pick<InputProps, 'value' | 'error' | 'placeholder' | 'onFocus' | 'onBlur'> & {
  countryCode: CountryCode;
  /** Called at every keystroke, and with an empty invalid number when the country changes. */
  onChange: (change: PhoneInputChange) => void;
  onCountryCodeChange: (code: CountryCode) => void;
};

const FLAG_HEIGHT = 23;

const t = translate('inputs.phone');

const styles = StyleSheet.create({
  container: { position: 'relative', width: '100%' },
  country: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});

export const InputPhone = memo(function InputPhone({
  countryCode,
  onChange,
  onCountryCodeChange,
  placeholder = t('.placeholder'),
  ...inputProps
}: InputPhoneProps) {
  const [isPickerOpen, setIsPickerOpen] = useState(false);

  const selectCountry = (code: CountryCode) => {
    setIsPickerOpen(false);
    if (code === countryCode) return;
    onCountryCodeChange(code);
    onChange({ value: '', formattedValue: '', isValid: false });
  };

  return (
    <View style={styles.container}>
      <Input
        {...inputProps}
        name="phone"
        autoComplete="tel"
        keyboardType="phone-pad"
        placeholder={placeholder}
        textContentType="telephoneNumber"
        onChangeText={(text) => onChange(readPhoneNumber(text, countryCode))}
        prefix={
          <Press
            role="button"
            aria-label={t('components.phone_country_picker.button', { country: getCountryName(countryCode) })}
            hitSlop={getHitSlop(FLAG_HEIGHT)}
            onPress={() => setIsPickerOpen(true)}
            style={styles.country}
          >
            <Text.LG>{getFlag(countryCode)}</Text.LG>
            <Icon name="chevron-down" size={12} />
          </Press>
        }
      />
      {isPickerOpen ? (
        <CountryPicker
          selected={countryCode}
          onSelect={selectCountry}
          onClose={() => setIsPickerOpen(false)}
        />
      ) : null}
    </View>
  );
});
