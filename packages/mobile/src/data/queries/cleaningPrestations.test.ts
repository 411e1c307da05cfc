import { renderHook, waitFor } from '@testing-library/react-native';
import { setCurrentCountry } from '@tolvik/common/country';
import { closePhone, marketplace, openPhone } from '../../../jest/phone';
import { withProviders } from '../../../jest/withProviders';
import { useFetchCleaningPrestations, useGetCleaningPrestationOptionsQuery } from './cleaningPrestations';

beforeEach(openPhone);
afterEach(closePhone);

const PARIS = { universeReference: 'cleaning', zone: 1 };
const useServices = () => useFetchCleaningPrestations(PARIS).cleaningPrestations;
const useOptions = () =>
  useGetCleaningPrestationOptionsQuery({ ...PARIS, prestationReference: 'spot_house_cleaning' })
    .cleaningPrestationOptions;

it.each<[string, string, () => unknown]>([
  ['services', '/customer/prestations', useServices],
  ['options', '/customer/options', useOptions],
])('does not show the cached prices of the %s in another country', async (_, path, useCleaning) => {
  const { result, rerender } = await renderHook(useCleaning, withProviders());
  await waitFor(() => expect(result.current).toBeDefined());
  marketplace.holdResponse(`GET ${path}`);
  setCurrentCountry('GB');
  await rerender(undefined);
  expect(result.current).toBeUndefined();
});
