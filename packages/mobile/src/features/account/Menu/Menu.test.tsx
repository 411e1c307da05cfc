import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { standIns } from '@/integrations/standIns';
import { openMainStack } from '@/testing/openMainStack';
import { closePhone, openCamillesPhone, store } from '@/testing/phone';
import { Menu } from './Menu';

beforeEach(openCamillesPhone);
afterEach(closePhone);

it.each([
  ['Help centre', 'messenger', 'showHelpCenter', []],
  ['Contact us', 'messenger', 'showConversations', []],
  ['Give a gift card', 'browser', 'open', [expect.stringMatching(/carte-cadeau/)]],
])('"%s" opens what it says', async (entry, service, operation, args) => {
  await openMainStack(store, { MyAccount: Menu });
  await fireEvent.press(screen.getByRole('button', { name: entry }));
  await waitFor(() => expect(standIns.calls.at(-1)).toEqual({ service, operation, args }));
});
