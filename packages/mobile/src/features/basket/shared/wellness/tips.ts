import { formatPrice } from '@tolvik/common/format/prices';

/** In cents, or the text that the customer typed. */
type Tip = number | string | null | undefined;

const readTip = (tip: Tip) => Number.parseInt(String(tip), 10);

export const isTipValid = (tip: Tip) => readTip(tip) > 0;

export const formatTip = (tip: Tip) => formatPrice(readTip(tip), { precision: 0 });
