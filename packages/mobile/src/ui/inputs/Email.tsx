import { cleanTypedText } from '@tolvik/common/format/text';
import { translate } from '@tolvik/common/texts/translate';
import { emailValidator } from '@tolvik/common/validators/validators';
import { withFormField } from './formField';
import { Input, type InputProps } from './Input';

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
