import type { PrestationPrice } from '@tolvik/common/pricing/types';
import { getShownPrices } from './getShownPrices';

const MEMBER = true;
const RANGE = true;

const plain: PrestationPrice = { standard: 60, reduced: 60, membership: 50, membershipReduced: 50 };

it.each<[string, PrestationPrice, boolean, boolean, ReturnType<typeof getShownPrices>]>([
  ['the usual price', plain, !RANGE, !MEMBER, { price: 60, isLowest: false }],
  ['the lowest price of several durations', plain, RANGE, !MEMBER, { price: 60, isLowest: true }],
  [
    'the combination price',
    { ...plain, reduced: 55 },
    RANGE,
    !MEMBER,
    { price: 55, previous: 60, isLowest: false },
  ],
  ['the member price', plain, !RANGE, MEMBER, { price: 50, previous: 60, isLowest: false }],
  [
    'the lowest member price of several durations',
    plain,
    RANGE,
    MEMBER,
    { price: 50, previous: 60, isLowest: true },
  ],
  [
    'the combination price for a member',
    { ...plain, reduced: 55, membershipReduced: 45 },
    RANGE,
    MEMBER,
    { price: 45, previous: 50, isLowest: false },
  ],
  [
    'the usual price if there is no member price',
    { standard: 60, reduced: 60 },
    !RANGE,
    MEMBER,
    { price: 60, isLowest: false },
  ],
  [
    'the combination price of other customers if there is no member price',
    { standard: 60, reduced: 55 },
    !RANGE,
    MEMBER,
    { price: 55, previous: 60, isLowest: false },
  ],
  [
    'the usual price if the member price saves nothing',
    { ...plain, membership: 60, membershipReduced: 60 },
    !RANGE,
    MEMBER,
    { price: 60, isLowest: false },
  ],
])('shows %s', (_, prices, isRange, isMember, shown) => {
  expect(getShownPrices(prices, isRange, isMember)).toEqual(shown);
});
