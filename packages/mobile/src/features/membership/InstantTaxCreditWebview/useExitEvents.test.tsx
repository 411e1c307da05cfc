import { act } from '@testing-library/react-native';
import { getMainStack } from '@/navigation/getMainStack';
import { navigationRef } from '@/navigation/navigationRef';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, openPhone, store } from '@/testing/phone';
import { OPT_OUT, useExitEvents } from './useExitEvents';

beforeEach(openPhone);
afterEach(closePhone);

let send: (message: string) => void;
function Page() {
  const exitEvents = useExitEvents();
  send = (text) => exitEvents.find(({ message }) => message === text)?.callback();
  return null;
}

const open = (name: string) => act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name } }));

it.each([
  ['nothing covers it', [], ['MainTabs', 'BookingShow']],
  ['another screen covers it', ['Sponsorship'], ['MainTabs', 'BookingShow', 'Sponsorship']],
])('closes only the page if %s, even if the page sends its message twice', async (_, covers, remaining) => {
  const Other = 'Another screen';
  await openMainStack(store, { Sponsorship: Other, InstantTaxCreditWebview: Page, BookingShow: Other });
  for (const name of ['InstantTaxCreditWebview', ...covers]) await open(name);
  await act(() => send(OPT_OUT));
  await act(() => send(OPT_OUT));
  expect(getMainStack()?.routes.map(({ name }) => name)).toEqual(remaining);
});
