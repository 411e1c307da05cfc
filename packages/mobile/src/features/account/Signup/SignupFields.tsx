import { translate } from '@tolvik/common/texts/translate';
import { validateAddress } from '@tolvik/common/validators/checks';
import type { Dispatch, SetStateAction } from 'react';
import { StyleSheet } from 'react-native';
import { buildConfig } from '@/core/config/buildConfig';
import { GenderSelector } from '@/ui/choices/GenderSelector';
import { WoosmapAutocomplete } from '@/ui/inputs/address/WoosmapAutocomplete';
import { Form } from '@/ui/inputs/Form';
import { Email, FirstName, LastName, Password } from '@/ui/inputs/namedInputs';
import { PhoneField } from '../PhoneField';
import {
  type AskedFields,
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

type SignupFieldsProps = {
  form: SignupForm;
  setForm: Dispatch<SetStateAction<SignupForm>>;
  askedFields: AskedFields;
  onPasswordFocus: () => void;
};

export function SignupFields({ form, setForm, askedFields, onPasswordFocus }: SignupFieldsProps) {
  const { first_name, last_name, email, password, salutation, address, errors } = form;
  const { asksIdentity, asksAddress, asksPassword } = askedFields;

  return (
    <Form<TextFields>
      initial={{ first_name, last_name, email, password }}
      onChange={(fields, state) => setForm((current) => withTextFields(current, fields, state.errors))}
      style={styles.aboveNextContent}
    >
      <GenderSelector
        selected={salutation}
        onSelect={(chosen) => setForm((current) => ({ ...current, salutation: chosen }))}
      />
      {asksIdentity ? <FirstName /> : null}
      {asksIdentity ? <LastName /> : null}
      <PhoneField
        error={findFieldError(errors, 'phone')}
        onChange={(phone, error) => setForm((current) => withPhone(current, phone, error))}
      />
      {asksIdentity ? <Email textContentType={asksPassword ? 'username' : 'emailAddress'} /> : null}
      {asksAddress ? (
        <WoosmapAutocomplete
          excluded
          apiKey={buildConfig.WOOSMAP_API_KEY}
          placeholder={t('.address.label')}
          formattedAddress={validateAddress(address) ? address.address : undefined}
          error={findFieldError(errors, 'address')}
          setAddressFields={(chosen) => setForm((current) => withAddress(current, chosen))}
          setAddressError={(error) => setForm((current) => withAddressError(current, error))}
        />
      ) : null}
      {asksPassword ? (
        <Password autoComplete="new-password" textContentType="newPassword" onFocus={onPasswordFocus} />
      ) : null}
    </Form>
  );
}
