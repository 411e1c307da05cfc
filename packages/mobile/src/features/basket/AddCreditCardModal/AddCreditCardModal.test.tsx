import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { standIns } from '@/integrations/standIns';
import { areUpdatesPaused } from '@/integrations/updates/pauseUpdates';
import { openMainStack } from '../../../../jest/openMainStack';
import { callsTo, closePhone, openCamillesPhone, store } from '../../../../jest/phone';
import { AddCreditCardModal } from './AddCreditCardModal';

beforeEach(openCamillesPhone);
afterEach(closePhone);

it('postpones app updates while the bank confirms the card', async () => {
  await openMainStack(store, { AddCreditCardModal });
  await fireEvent.changeText(screen.getByPlaceholderText('1234 1234 1234 1234'), '4242424242424242');
  standIns.payment.answer('confirmSetupIntent', { after: 100 });
  await fireEvent.press(screen.getByRole('button', { name: 'Add ' }));
  await waitFor(() => expect(callsTo('payment')).toEqual(['confirmSetupIntent']));
  expect(areUpdatesPaused()).toBe(true);
  await waitFor(() => expect(areUpdatesPaused()).toBe(false));
});
