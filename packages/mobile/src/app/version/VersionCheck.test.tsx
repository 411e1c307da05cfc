import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { initEnv } from '@/core/config/environment';
import { FETCH } from '@/data/store/slices/config';
import { createStore } from '@/data/store/store';
import { standIns } from '@/integrations/standIns';
import { withProviders } from '@/testing/withProviders';
import { VersionCheck } from './VersionCheck';

jest.mock('expo-application', () => ({ nativeApplicationVersion: '5.3.0' }));

const TITLE = 'A new version is available';

const openApp = async (environment: string) => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  initEnv(environment);
  const store = createStore();
  await render(<VersionCheck />, withProviders(store));
  return (version: { minimum: string; strict: boolean }) =>
    act(() => {
      store.dispatch({ type: FETCH.START });
      store.dispatch({
        type: FETCH.SUCCESS,
        payload: { customer: { version: { ...version, message: 'Please update.' } } },
      });
    });
};

it('shows a postponed update again with each new configuration', async () => {
  const receiveConfig = await openApp('staging');
  await receiveConfig({ minimum: '5.3.0', strict: false });
  expect(screen.queryByText(TITLE)).toBeNull();

  await receiveConfig({ minimum: '5.10.0', strict: false });
  expect(screen.getByText('Please update.')).toBeVisible();
  await fireEvent.press(screen.getByText('Later'));
  expect(screen.queryByText(TITLE)).toBeNull();

  await receiveConfig({ minimum: '5.10.0', strict: false });
  expect(screen.getByText(TITLE)).toBeVisible();
});

it('can not be dismissed when the update is mandatory', async () => {
  const receiveConfig = await openApp('staging');
  await receiveConfig({ minimum: '5.10.0', strict: true });
  expect(screen.queryByText('Later')).toBeNull();
  await fireEvent.press(screen.getByText('Update'));
  expect(standIns.calls).toContainEqual(expect.objectContaining({ service: 'browser', operation: 'open' }));
  expect(screen.getByText(TITLE)).toBeVisible();
});

it('does not ask for updates in development', async () => {
  const receiveConfig = await openApp('development');
  await receiveConfig({ minimum: '5.10.0', strict: true });
  expect(screen.queryByText(TITLE)).toBeNull();
});
