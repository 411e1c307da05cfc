import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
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

it('leaves only one screen, even if the page sends its message twice', async () => {
  await openMainStack(store, { BookingShow: 'The booking', InstantTaxCreditWebview: Page });
  await act(() => navigationRef.dispatch(StackActions.push('BookingShow')));
  await act(() => navigationRef.dispatch(StackActions.push('InstantTaxCreditWebview')));
  await act(() => send(OPT_OUT));
  await act(() => send(OPT_OUT));
  expect(navigationRef.getCurrentRoute()?.name).toBe('BookingShow');
});
