import { cleanTypedText } from '@tolvik/common/format/text';
import { translate } from '@tolvik/common/texts/translate';
import { tooShort } from '@tolvik/common/validators/validators';
import { withFormField } from './formField';
import { Input, type InputProps } from './Input';

const t = translate('inputs');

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
