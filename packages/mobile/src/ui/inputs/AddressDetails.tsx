import { translate } from '@tolvik/common/texts/translate';
import { withFormField } from './formField';
import type { InputProps } from './Input';
import { Textarea } from './Textarea';

const t = translate('inputs');

export const AddressDetails = withFormField(
  (props: InputProps) => (
    <Textarea name="address_details" placeholder={t('.address_details.placeholder')} {...props} />
  ),
  { name: 'address_details' },
);
