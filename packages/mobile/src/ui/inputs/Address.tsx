import { translate } from '@tolvik/common/texts/translate';
import { tooShort } from '@tolvik/common/validators/validators';
import { withFormField } from './formField';
import { Input, type InputProps } from './Input';

const t = translate('inputs');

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
