import { translate } from '@tolvik/common/texts/translate';
import { emailValidator } from '@tolvik/common/validators/validators';
import { withFormField } from './formField';
import { Input, type InputProps } from './Input';

const t = translate('inputs');

export const emailAddressValidator = emailValidator('email');

/** Where the address signs somebody in, give `textContentType="username"`: phones then offer the saved password. */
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
  { name: 'email', validator: emailAddressValidator },
);
