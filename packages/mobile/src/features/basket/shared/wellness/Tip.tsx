import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { AmountLine } from '../lines/AmountLine';

const t = translate('basket');

export const Tip = ({ tipAmount }: { tipAmount: number }) => (
  <AmountLine label={t('.tip')} amount={formatPrice(tipAmount)} />
);
