import { render } from '@testing-library/react-native';
import { createStore } from '@/data/store/store';
import { watchUpdates } from '@/integrations/updates/watchUpdates';
import { openMainStack } from '@/testing/openMainStack';
import { Root } from './App';

jest.mock('@/integrations/updates/watchUpdates');
// Jest can't read the font files.
jest.mock('@/ui/tokens/useAppFonts', () => ({ useAppFonts: () => true }));
jest.mock('./Shell', () => ({ Shell: () => null }));

it.each([
  ['Home', true],
  ['Bookings', false],
  ['Recap', false],
])('lets an update restart the app on the screen %s: %s', async (screen, expected) => {
  await render(<Root />);
  const canRestart = jest.mocked(watchUpdates).mock.lastCall?.[0];
  await openMainStack(createStore(), { [screen]: 'The screen in front' });
  expect(canRestart?.()).toBe(expected);
});
