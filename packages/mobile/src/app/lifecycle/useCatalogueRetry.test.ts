import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { actions } from '@/data/store/actions';
import { CAMILLE, OLIVER } from '@/testing/openMarketplace';
import { closePhone, marketplace, openPhone, store } from '@/testing/phone';
import { withProviders } from '@/testing/withProviders';
import { useCatalogueRetry } from './useCatalogueRetry';

const CATALOGUE = 'GET /universes';

beforeEach(async () => {
  await openPhone();
  await store.dispatch(actions.universes.fetch());
  marketplace.injectFault(CATALOGUE, { drop: true });
});
afterEach(async () => {
  jest.restoreAllMocks();
  await closePhone();
});

it('offers to retry until the catalogue of the customer’s country is there', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const retry = () => act(() => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
  await renderHook(() => useCatalogueRetry(true), withProviders(store));
  await act(() => store.dispatch(actions.users.signin(OLIVER)));
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  await retry();
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(2));

  marketplace.injectFault(CATALOGUE, {});
  await retry();
  await waitFor(() => expect(store.getState().universes.country).toBe('GB'));
  expect(alert).toHaveBeenCalledTimes(2);
});

it('keeps an older catalogue of the same country', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await renderHook(() => useCatalogueRetry(true), withProviders(store));
  await act(() => store.dispatch(actions.users.signin(CAMILLE)));
  await act(() => store.dispatch(actions.universes.fetch()));
  expect(alert).not.toHaveBeenCalled();
});
