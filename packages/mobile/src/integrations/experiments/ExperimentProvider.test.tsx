import { Experiment } from '@amplitude/experiment-react-native-client';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createExperimentClient } from '@/integrations/experiments/experiments';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { useExperiment } from './ExperimentContext';
import { ExperimentProvider } from './ExperimentProvider';
import { useBooleanVariant } from './useVariant';

let experiments: ReturnType<typeof useExperiment>;

function Screen() {
  experiments = useExperiment();
  return <Text>{useBooleanVariant('new-home') ? 'on' : 'off'}</Text>;
}

const open = (pollingInterval = 0, experimentClient = createExperimentClient('', { track: () => {} })) =>
  render(
    <ExperimentProvider
      experimentClient={experimentClient}
      deviceId="phone-1"
      pollingInterval={pollingInterval}
    >
      <Screen />
    </ExperimentProvider>,
  );

const takeCalls = () =>
  standIns.calls
    .splice(0)
    .filter(({ operation }) => operation !== 'variant')
    .map(({ operation, args }) => [operation, ...args]);

const callFor = (operation: string) => (country_code: string, user_id?: string) => [
  operation,
  { device_id: 'phone-1', user_id, user_properties: { country_code } },
];
const fetchFor = callFor('fetch');
const startFor = callFor('start');

beforeEach(resetStandIns);
afterEach(() => {
  jest.useRealTimers();
  window.standInSettings = undefined;
});

it('fetches the variants of the device, then those of the signed-in customer', async () => {
  window.standInSettings = { experiments: { 'new-home': true } };
  await open();
  expect(screen.getByText('on')).toBeOnTheScreen();
  expect(takeCalls()).toEqual([fetchFor('FR'), startFor('FR')]);

  await act(() => experiments.loginExperimentUser('user_1', 'GB'));
  expect(takeCalls()).toEqual([['clear'], fetchFor('GB', 'user_1'), startFor('GB', 'user_1')]);

  await act(() => experiments.logoutExperimentUser());
  expect(takeCalls()).toEqual([['clear'], ['clear'], fetchFor('FR'), startFor('FR')]);
});

it('refetches the variants of the signed-in customer at each interval', async () => {
  jest.useFakeTimers();
  await open(1000);
  await act(() => experiments.loginExperimentUser('user_1', 'FR'));
  takeCalls();
  await act(() => jest.advanceTimersByTime(2000));
  expect(takeCalls()).toEqual([fetchFor('FR', 'user_1'), fetchFor('FR', 'user_1')]);
});

it('renders screens without variants when the service fails', async () => {
  standIns.fail('experiments');
  await open();
  await act(() => experiments.refetch());
  expect(screen.getByText('off')).toBeOnTheScreen();
});

it('lets the SDK decide variants on the phone for signed-out customers', async () => {
  // The SDK keeps a timer running.
  jest.useFakeTimers();
  const flag = {
    key: 'new-home',
    metadata: { evaluationMode: 'local' },
    variants: { on: { key: 'on', value: 'on' } },
    segments: [
      {
        conditions: [[{ selector: ['context', 'user', 'device_id'], op: 'is', values: ['phone-1'] }]],
        variant: 'on',
      },
    ],
  };
  const request = async (url: string) => ({
    status: 200,
    body: JSON.stringify(url.includes('flags') ? [flag] : {}),
  });
  const client = Experiment.initialize('key', { fetchOnStart: false, httpClient: { request } });
  await open(0, client);
  await waitFor(() => expect(client.variant('new-home').value).toBe('on'));
});
