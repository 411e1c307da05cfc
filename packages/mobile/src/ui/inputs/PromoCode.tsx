import { translate } from '@tolvik/common/texts/translate';
import { Input, type InputProps } from './Input';

const t = translate('inputs');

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
