import { translate } from '@tolvik/common/texts/translate';
import { Input, type InputProps } from './Input';

const t = translate('inputs');

/** Stands alone: in a form it needs a name. */
export const PromoCode = (props: InputProps) => (
  <Input
    name="code"
    autoComplete="off"
    autoCorrect={false}
    placeholder={t('.promo_code.placeholder')}
    {...props}
  />
);
