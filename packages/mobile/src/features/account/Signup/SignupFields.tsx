import type { PostalAddress } from '@tolvik/common/address';
import type { Salutation } from '@tolvik/common/texts/translate';
import { translate } from '@tolvik/common/texts/translate';
import { validateAddress } from '@tolvik/common/validators/checks';
import { memo, useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { buildConfig } from '@/core/config/buildConfig';
import { GenderSelector } from '@/ui/choices/GenderSelector';
import { WoosmapAutocomplete } from '@/ui/inputs/address/WoosmapAutocomplete';
import { type FieldError, Form } from '@/ui/inputs/Form';
import { Email, FirstName, LastName, Password } from '@/ui/inputs/namedInputs';
import { PhoneField } from '../PhoneField';
import {
  findFieldError,
  type SignupForm,
  type TextFields,
  withAddress,
  withAddressError,
  withPhone,
  withTextFields,
} from './signupForm';

const t = translate('inputs');

// The address suggestions overlap the content below the form.
const styles = StyleSheet.create({ aboveNextContent: { zIndex: 1 } });

/** Memoized, because each render of the address search creates new callbacks and re-renders its input. */
const AddressField = memo(WoosmapAutocomplete);

type SignupFieldsProps = {
  initialForm: SignupForm;
  /** Which fields to show: only those whose value is not known yet. */
  asksIdentity: boolean;
  asksAddress: boolean;
  asksPassword: boolean;
  onChange: (form: SignupForm) => void;
  onPasswordFocus: () => void;
};

/** Keeps the form in its own state, so that typing does not re-render the whole screen. */
export const SignupFields = memo(function SignupFields({
  initialForm,
  asksIdentity,
  asksAddress,
  asksPassword,
  onChange,
  onPasswordFocus,
}: SignupFieldsProps) {
  const [form, setForm] = useState(initialForm);
  const { first_name, last_name, email, password } = initialForm;
  const { salutation, address, errors } = form;

  useEffect(() => onChange(form), [form, onChange]);

  const set = useMemo(
    () => ({
      textFields: (fields: TextFields, state: { errors: FieldError[] }) =>
        setForm((current) => withTextFields(current, fields, state.errors)),
      salutation: (chosen: Salutation) => setForm((current) => ({ ...current, salutation: chosen })),
      phone: (phone: string, error?: string) => setForm((current) => withPhone(current, phone, error)),
      address: (chosen: PostalAddress) => setForm((current) => withAddress(current, chosen)),
      addressError: (error?: string) => setForm((current) => withAddressError(current, error)),
    }),
    [],
  );

  return (
    <Form<TextFields>
      initial={{ first_name, last_name, email, password }}
      onChange={set.textFields}
      style={styles.aboveNextContent}
    >
      <GenderSelector selected={salutation} onSelect={set.salutation} />
      {asksIdentity ? <FirstName /> : null}
      {asksIdentity ? <LastName /> : null}
      <PhoneField error={findFieldError(errors, 'phone')} onChange={set.phone} />
      {asksIdentity ? <Email textContentType={asksPassword ? 'username' : 'emailAddress'} /> : null}
      {asksAddress ? (
        <AddressField
          excluded
          apiKey={buildConfig.WOOSMAP_API_KEY}
          placeholder={t('.address.label')}
          formattedAddress={validateAddress(address) ? address.address : undefined}
          error={findFieldError(errors, 'address')}
          setAddressFields={set.address}
          setAddressError={set.addressError}
        />
      ) : null}
      {asksPassword ? (
        <Password autoComplete="new-password" textContentType="newPassword" onFocus={onPasswordFocus} />
      ) : null}
    </Form>
  );
});
