import { formatDuration } from '../format/quantities';
import type { PricesByPrestation } from '../pricing/types';
import { translate } from '../texts/translate';
import type { Prestation, PrestationKind } from './types';

const t = translate('durations');

export const isPrestationWithKind = (
  prestation: Prestation,
): prestation is Prestation & { kinds: PrestationKind[] } => Boolean(prestation.kinds);

/** A prestation with kinds has no price of its own: show the price of its first kind. */
export const getPrestationPrices = (prestation: Prestation, prices: PricesByPrestation) => {
  const priced = isPrestationWithKind(prestation) ? prestation.kinds[0] : prestation;
  return priced && prices[priced.reference];
};

export const isPopular = (prestation: Prestation) =>
  isPrestationWithKind(prestation)
    ? prestation.kinds.some((kind) => kind.popular)
    : Boolean(prestation.popular);

export const isBonus = (prestation: Prestation) =>
  isPrestationWithKind(prestation) ? prestation.kinds.some((kind) => kind.bonus) : Boolean(prestation.bonus);

const formatKindDurations = (kinds: PrestationKind[]) => {
  const durations = kinds.map((kind) => kind.duration);
  if (durations.length === 1) return t('.minutes', { minutes: durations[0] });
  return t('.minutes_range', { from: Math.min(...durations), to: Math.max(...durations) });
};

export const getFormattedPrestationDuration = (prestation: Prestation) => {
  if (isPrestationWithKind(prestation)) return formatKindDurations(prestation.kinds);
  return prestation.duration ? formatDuration(prestation.duration) : null;
};
