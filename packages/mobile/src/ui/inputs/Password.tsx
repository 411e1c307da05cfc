import { translate } from '@tolvik/common/texts/translate';
import { tooShort } from '@tolvik/common/validators/validators';
import { withFormField } from './formField';
import { Input, type InputProps } from './Input';

const t = translate('inputs');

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
