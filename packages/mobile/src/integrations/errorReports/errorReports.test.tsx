import { getIsolationScope } from '@sentry/react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { errorReports } from './errorReports';

// The module for phones instead of its stand-in.
jest.mock('./errorReports', () => jest.requireActual('./errorReports.ts'));
// The package starts a timer when it is loaded, which would keep Jest running.
jest.mock('@sentry/react-native', () => {
  jest.useFakeTimers();
  const sentry = jest.requireActual('@sentry/react-native');
  jest.useRealTimers();
  return sentry;
});

it('reports which button was touched, but not the texts of the customer', async () => {
  errorReports.start({ dsn: 'https://key@host.test/1', environment: 'test', release: '1' });
  const Root = errorReports.wrapRoot(() => (
    <View aria-label="Edit">
      <Text>Door code 12B45</Text>
    </View>
  ));
  await render(<Root />);
  const text = screen.getByText(/12B45/);
  await fireEvent(text, 'touchStart', { _targetInst: text.unstable_fiber });

  const reported = JSON.stringify(getIsolationScope().getScopeData().breadcrumbs);
  expect(reported).toContain('Edit');
  expect(reported).not.toContain('12B45');
});
