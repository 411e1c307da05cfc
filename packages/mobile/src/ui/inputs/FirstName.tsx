import { cleanTypedText } from '@tolvik/common/format/text';
import { translate } from '@tolvik/common/texts/translate';
import { tooShort } from '@tolvik/common/validators/validators';
import { withFormField } from './formField';
import { Input, type InputProps } from './Input';

const t = translate('inputs');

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
