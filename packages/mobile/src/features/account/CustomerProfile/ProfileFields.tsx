import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { type Salutation, translate } from '@tolvik/common/texts/translate';
import { memo, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { buildConfig } from '@/core/config/buildConfig';
import { Alert } from '@/ui/alerts/Alert';
import { GenderSelector } from '@/ui/choices/GenderSelector';
import { WoosmapAutocomplete } from '@/ui/inputs/address/WoosmapAutocomplete';
import { DateTimePickerInput } from '@/ui/inputs/date/DateTimePickerInput';
import { Form } from '@/ui/inputs/Form';
import { Input } from '@/ui/inputs/Input';
import { Email, FirstName, LastName } from '@/ui/inputs/namedInputs';
import { PhoneField } from '../PhoneField';
import type { ProfileForm } from './useProfileForm';

const t = translate('screens.customer_profile');

/** Otherwise the link below the form would cover the last suggested addresses. */
const styles = StyleSheet.create({ aboveNextContent: { zIndex: 1 } });

type ProfileFieldsProps = {
  form: ProfileForm;
  /** While a booking is under way, its pro needs the address. */
  isAddressLocked?: boolean;
  /** Called for fields that the keyboard is about to cover. */
  onLowFieldFocus: () => void;
};

export function ProfileFields({ form, isAddressLocked = false, onLowFieldFocus }: ProfileFieldsProps) {
  const { profile, edit } = form;
  const { last_name, first_name, address_details, company, email } = profile;
  // The placeholder is an example address: show it only if the customer has no address yet.
  const [addressLabel] = useState(() =>
    t(profile.address ? 'inputs.address.label' : 'inputs.address.placeholder'),
  );
  const chooseSalutation = useCallback((salutation: Salutation) => edit({ salutation }), [edit]);
  const chooseBirthday = useCallback((date_of_birth: string) => edit({ date_of_birth }), [edit]);

  return (
    <Form
      initial={{ last_name, first_name, address_details, company, email }}
      onChange={form.editTexts}
      style={styles.aboveNextContent}
    >
      <GenderSelector selected={profile.salutation} onSelect={chooseSalutation} />
      <LastName />
      <FirstName />
      <WoosmapAutocomplete
        apiKey={buildConfig.WOOSMAP_API_KEY}
        formattedAddress={profile.address}
        placeholder={addressLabel}
        error={form.addressError}
        isEditable={!isAddressLocked}
        setAddressFields={form.editAddress}
        setAddressError={form.setAddressError}
      />
      {isAddressLocked ? (
        <Alert type="info" content={t('.pending_order_alert')} style={{ marginBottom: 20 }} />
      ) : null}
      <Input name="address_details" placeholder={t('.inputs.address_details.placeholder_optional')} />
      <BirthdayInput birthday={profile.date_of_birth} onChange={chooseBirthday} />
      <Input
        name="company"
        placeholder={t('inputs.company.placeholder_optional')}
        autoComplete="organization"
        textContentType="organizationName"
        onFocus={onLowFieldFocus}
      />
      <PhoneField
        phone={profile.phone}
        error={form.phoneError}
        onChange={form.editPhone}
        onFocus={onLowFieldFocus}
      />
      <Email onFocus={onLowFieldFocus} />
    </Form>
  );
}

type BirthdayInputProps = { birthday?: string | null; onChange: (birthday: string) => void };

/** The birthday is "YYYY-MM-DD", the format of the server. */
const BirthdayInput = memo(function BirthdayInput({ birthday, onChange }: BirthdayInputProps) {
  return (
    <DateTimePickerInput
      mode="date"
      maximumDate={localDateTime()}
      placeholder={t('inputs.birthday.placeholder_optional')}
      value={birthday ? localDateTime(birthday) : undefined}
      onChange={(day) => onChange(formatStandardDate(day))}
    />
  );
});
