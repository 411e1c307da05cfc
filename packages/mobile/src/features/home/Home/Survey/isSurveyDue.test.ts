import AsyncStorage from '@react-native-async-storage/async-storage';
import { NPS_LAST_UPDATE } from '@/core/storage/keys';
import { isSurveyDue } from './isSurveyDue';

jest.useFakeTimers({ now: new Date('2027-03-02T09:00:00Z'), doNotFake: ['setImmediate', 'nextTick'] });

const TODAY = '2027-03-02T10:00:00+01:00';

it.each<[string, string | null, object, boolean, string | null]>([
  ['skips the month of the installation', null, {}, false, TODAY],
  ['asks only once in a month', '2027-03-01T00:10:00+01:00', {}, false, '2027-03-01T00:10:00+01:00'],
  ['asks again in the next month', '2027-02-28T23:50:00+01:00', {}, true, TODAY],
  ['asks again a year later', '2026-03-02T10:00:00+01:00', {}, true, TODAY],
  [
    'waits until the customer has answered the request for push notifications',
    null,
    { granted: false, requestable: true },
    false,
    null,
  ],
])('%s', async (_, lastOffer, push, due, stored) => {
  window.standInSettings = { push: { granted: true, ...push } };
  if (lastOffer) await AsyncStorage.setItem(NPS_LAST_UPDATE, lastOffer);
  else await AsyncStorage.removeItem(NPS_LAST_UPDATE);
  expect(await isSurveyDue()).toBe(due);
  expect(await AsyncStorage.getItem(NPS_LAST_UPDATE)).toBe(stored);
});
