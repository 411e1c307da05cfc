import { cleanTypedText } from '@tolvik/common/format/text';
import { translate } from '@tolvik/common/texts/translate';
import { emailValidator, tooShort } from '@tolvik/common/validators/validators';
import { withFormField } from './formField';
import { Input, type InputProps, Textarea } from './Input';

const t = translate('inputs');

export const emailAddressValidator = emailValidator('email');

/** On sign-in screens, pass `textContentType="username"`, so that phones offer the saved password. */
export const Email = withFormField(
  (props: InputProps) => (
    <Input
      name="email"
      autoCapitalize="none"
      autoComplete="email"
      autoCorrect={false}
      keyboardType="email-address"
      placeholder={t('.email.placeholder')}
      textContentType="emailAddress"
      {...props}
    />
  ),
  { name: 'email', validator: emailAddressValidator, clean: cleanTypedText },
);

/** For an existing password. For a new one, pass `autoComplete="new-password"` and `textContentType="newPassword"`. */
export const Password = withFormField(
  (props: InputProps) => (
    <Input
      name="password"
      autoCapitalize="none"
      autoComplete="current-password"
      autoCorrect={false}
      placeholder={t('.password.placeholder')}
      secureTextEntry
      textContentType="password"
      {...props}
    />
  ),
  { name: 'password', validator: tooShort('password', 5) },
);

export const firstNameValidator = tooShort('first_name', 1);

export const FirstName = withFormField(
  (props: InputProps) => (
    <Input
      name="first_name"
      autoComplete="given-name"
      autoCorrect={false}
      placeholder={t('.first_name.placeholder')}
      textContentType="givenName"
      {...props}
    />
  ),
  { name: 'first_name', validator: firstNameValidator, clean: cleanTypedText },
);

export const lastNameValidator = tooShort('last_name', 1);

export const LastName = withFormField(
  (props: InputProps) => (
    <Input
      name="last_name"
      autoComplete="family-name"
      autoCorrect={false}
      placeholder={t('.last_name.placeholder')}
      textContentType="familyName"
      {...props}
    />
  ),
  { name: 'last_name', validator: lastNameValidator, clean: cleanTypedText },
);

/** Inside a `Form`, pass a `name`: the form does not know the default name of this input. */
export const PromoCode = (props: InputProps) => (
  <Input
    name="code"
    autoComplete="off"
    autoCorrect={false}
    placeholder={t('.promo_code.placeholder')}
    {...props}
  />
);

export const Address = withFormField(
  (props: InputProps) => (
    <Input
      name="address"
      autoComplete="street-address"
      autoCorrect={false}
      placeholder={t('.address.placeholder')}
      textContentType="fullStreetAddress"
      {...props}
    />
  ),
  { name: 'address', validator: tooShort('address', 1) },
);

export const AddressDetails = withFormField(
  (props: InputProps) => (
    <Textarea name="address_details" placeholder={t('.address_details.placeholder')} {...props} />
  ),
  { name: 'address_details' },
);
