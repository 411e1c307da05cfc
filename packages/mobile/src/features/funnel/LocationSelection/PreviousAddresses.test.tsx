/*
 * Renders the list with a mocked HTTP client and a real query client, so the query itself is
 * tested along with its three results: addresses, an empty list and an error.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import * as client from '@/core/http/client';
import { PreviousAddresses } from './PreviousAddresses';

// The expected texts below are French.
setI18nConfig({ translations: mobile, locale: 'fr' });

const get = jest.spyOn(client, 'get');
/**
 * Without retries, a rejected request shows its error at once.
 */
const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
const onClick = jest.fn();

const renderAddresses = () =>
  render(
    <QueryClientProvider client={queryClient}>
      <PreviousAddresses onClick={onClick} />
    </QueryClientProvider>,
  );

beforeEach(() => get.mockReset());
// The cache outlives a test, so its data would otherwise be shown in the next one.
afterEach(() => queryClient.clear());

it('passes the complete record of the pressed address to the callback', async () => {
  // has_pets is not displayed, which shows that the callback gets the whole record and not just
  // the visible text.
  const home = { address: '12 Rue de Charonne', zip_code: '75011', has_pets: true };
  get.mockResolvedValue({ data: [home, { address: '3 Rue Oberkampf' }] });
  await renderAddresses();
  await fireEvent.press(await screen.findByRole('button', { name: '12 Rue de Charonne' }));
  expect(onClick).toHaveBeenCalledWith(home);
});

it('shows a hint if the list is empty, and the error if the request fails', async () => {
  get.mockResolvedValue({ data: [] });
  await renderAddresses();
  expect(await screen.findByText(/après votre première réservation/)).toBeVisible();

  // Forces a new request for the second render, which would otherwise find the empty list in the
  // cache.
  queryClient.clear();
  get.mockRejectedValue(new Error('Pas de réseau'));
  await renderAddresses();
  expect(await screen.findByText('Pas de réseau')).toBeVisible();
});
