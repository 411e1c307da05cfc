import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { PostalAddress } from '@tolvik/common/address';
import { setCurrentCountry } from '@tolvik/common/country';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { NOOP } from '@/core/config/noop';
import { ScrollViewContext } from '@/ui/layout/KeyboardAwareScrollView';
import { WoosmapAutocomplete } from './WoosmapAutocomplete';

setI18nConfig({ translations: mobile, locale: 'fr' });

const component = (type: string, long_name: string, short_name = long_name) => ({
  types: [type],
  long_name,
  short_name,
});

const DETAILS = {
  charonne: {
    public_id: 'charonne',
    types: ['address'],
    formatted_address: '12 Rue de Charonne, 75011 Paris',
    address_components: [
      component('country', 'France', 'FR'),
      component('route', 'Rue de Charonne'),
      component('locality', 'Paris'),
      component('postal_codes', '75011'),
    ],
    geometry: { location: { lat: 48.85, lng: 2.37 } },
  },
  tower: { public_id: 'tower', types: ['point_of_interest'], address_components: [] },
};

const localities = [
  { public_id: 'charonne', description: '12 Rue de Charonne' },
  { public_id: 'tower', description: 'La tour' },
];

const fetchMock = jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
  const { pathname, searchParams } = new URL(String(input));
  const detail = Object.entries(DETAILS).find(([id]) => id === searchParams.get('public_id'))?.[1];
  return Response.json(pathname.includes('details') ? { result: detail } : { localities });
});

// Lets React Query update components in a microtask, while the test still awaits the press that sent the request.
notifyManager.setScheduler(queueMicrotask);
const queryClient = new QueryClient();
const setAddressFields = jest.fn();
const setAddressError = jest.fn();

function Profile() {
  const [address, setAddress] = useState<PostalAddress>({});
  return (
    <QueryClientProvider client={queryClient}>
      <WoosmapAutocomplete
        apiKey="key"
        formattedAddress={address.address}
        setAddressError={setAddressError}
        setAddressFields={(fields) => {
          setAddressFields(fields);
          setAddress(fields);
        }}
      />
    </QueryClientProvider>
  );
}

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Adresse'), text);
const choose = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

beforeEach(() => {
  jest.clearAllMocks();
  setCurrentCountry('FR');
});
afterEach(() => queryClient.clear());

it.each([
  ['FR', 'country%3Afr-fr'],
  ['GB', 'country%3Agb'],
] as const)('searches in %s once the customer has typed five characters', async (country, filter) => {
  setCurrentCountry(country);
  await render(<Profile />);
  await type('12 r');
  expect(fetchMock).not.toHaveBeenCalled();
  await type('12 ru');
  expect(await screen.findByTestId('woosmap-listbox')).toBeVisible();
  expect(fetchMock.mock.calls.map(([url]) => String(url).split('/localities')[1])).toEqual([
    `/autocomplete/?input=12%20ru&components=${filter}&types=address&private_key=key`,
  ]);
});

it('scrolls to the suggestions again at each typed letter, because typing stops the previous scrolling', async () => {
  const showSuggestions = jest.fn();
  await render(
    <ScrollViewContext value={{ hasRendered: { current: true }, scrollToTop: NOOP, showSuggestions }}>
      <Profile />
    </ScrollViewContext>,
  );
  await type('12 ru');
  await screen.findByTestId('woosmap-listbox');
  showSuggestions.mockClear();
  await type('12 rue');
  expect(showSuggestions).toHaveBeenCalledWith(expect.anything(), expect.anything());
});

it('reports the selected address, also when the customer types again and selects the same one', async () => {
  await render(<Profile />);
  for (const typed of ['12 rue', '12 rue de']) {
    await type(typed);
    expect(setAddressFields.mock.lastCall?.[0].address).toBeUndefined();
    expect(setAddressError).toHaveBeenLastCalledWith("L'adresse est invalide");

    await choose('12 Rue de Charonne');
    await waitFor(() => expect(setAddressError).toHaveBeenLastCalledWith(undefined));
    expect(setAddressFields).toHaveBeenLastCalledWith(
      expect.objectContaining({ zip_code: '75011', lat: 48.85 }),
    );
    expect(screen.getByDisplayValue('12 Rue de Charonne, 75011 Paris')).toBeVisible();
    expect(screen.queryByTestId('woosmap-listbox')).toBeNull();
  }
});

it('shows an error if a place is not precise enough, and keeps the typed text', async () => {
  await render(<Profile />);
  await type('la tour');
  await choose('La tour');
  await waitFor(() =>
    expect(setAddressError).toHaveBeenLastCalledWith(expect.stringContaining('géolocaliser votre adresse')),
  );
  expect(screen.getByDisplayValue('la tour')).toBeVisible();
});
