import { renderHook } from '@testing-library/react-native';
import { haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import { computeWellnessPrices } from '@tolvik/common/pricing/computeWellnessPrices';
import { DEFAULT_CLEANING_BASKET_PRICES } from '@tolvik/common/pricing/defaultPrices';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import { useGetWellnessPropsForModification } from './useGetWellnessPropsForModification';

const currentUniverse = createUniverse('haircut', {
  woman: [
    { reference: 'woman_color', prices: 5500 },
    { reference: 'woman_shampoo', prices: 800 },
    { reference: 'woman_cut', prices: 4900 },
  ],
});
const previousBooking = { ...haircutPotential, total_price: 11200 };
const prices = computeWellnessPrices({
  universe: currentUniverse,
  zone: 1,
  basketContent: [{ reference: 'woman', prestations: ['woman_color'] }],
});

const compare = async (
  mode: Parameters<typeof useGetWellnessPropsForModification>[0]['mode'],
  changes: Partial<Parameters<typeof useGetWellnessPropsForModification>[0]> = {},
) => {
  const basket = { mode, prices, currentUniverse, previousBooking, zone: 1, ...changes };
  const { result } = await renderHook(() => useGetWellnessPropsForModification(basket));
  return result.current;
};

it.each(['modification', 'modifyPrestations'] as const)(
  'returns the previous prestations and price in the mode "%s"',
  async (mode) => {
    const { basketContentWithPrices, previousTotalPrice } = await compare(mode);
    expect(previousTotalPrice).toBe(11200);
    expect(
      basketContentWithPrices?.map(({ prestations, prestationsPricesBeforeModification }) => [
        prestations,
        Object.keys(prestationsPricesBeforeModification ?? {}),
      ]),
    ).toEqual([
      [[], ['woman_cut']],
      [['woman_color'], ['woman_color', 'woman_shampoo']],
    ]);
  },
);

it.each(['creation', 'modifyAppointment'] as const)(
  'returns no previous prestations in the mode "%s"',
  async (mode) => {
    const { basketContentWithPrices } = prices;
    expect(await compare(mode)).toEqual({ basketContentWithPrices, previousTotalPrice: undefined });
  },
);

it('returns no categories for the prices of another universe', async () => {
  expect(await compare('modification', { prices: DEFAULT_CLEANING_BASKET_PRICES })).toEqual({
    basketContentWithPrices: undefined,
    previousTotalPrice: 11200,
  });
});
