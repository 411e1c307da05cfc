import { act, render, screen } from '@testing-library/react-native';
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

const open = (pollingInterval = 0) =>
  render(
    <ExperimentProvider
      experimentClient={createExperimentClient('', { track: () => {} })}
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

const fetchFor = (country_code: string, user_id?: string) => [
  'fetch',
  { device_id: 'phone-1', user_id, user_properties: { country_code } },
];

beforeEach(resetStandIns);
afterEach(() => {
  jest.useRealTimers();
  window.standInSettings = undefined;
});

it('fetches the variants of the device, then those of the signed-in customer', async () => {
  window.standInSettings = { experiments: { 'new-home': true } };
  await open();
  expect(screen.getByText('on')).toBeOnTheScreen();
  expect(takeCalls()).toEqual([fetchFor('FR'), ['start']]);

  await act(() => experiments.loginExperimentUser('user_1', 'GB'));
  expect(takeCalls()).toEqual([['clear'], fetchFor('GB', 'user_1'), ['start']]);

  await act(() => experiments.logoutExperimentUser());
  expect(takeCalls()).toEqual([['clear'], ['clear'], fetchFor('FR'), ['start']]);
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
