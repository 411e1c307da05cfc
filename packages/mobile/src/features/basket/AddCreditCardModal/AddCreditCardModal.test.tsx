import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setAuthorizationToken } from '@/core/http/client';
import { CREDIT_CARDS_QUERY_KEY } from '@/data/queries/creditCards';
import { queryClient } from '@/data/queries/queryClient';
import { standIns } from '@/integrations/standIns';
import { openMainStack } from '@/testing/openMainStack';
import { callsTo, closePhone, marketplace, openCamillesPhone, requestsOf, store } from '@/testing/phone';
import { AddCreditCardModal } from './AddCreditCardModal';

const CREATION = 'POST /customer/credit_cards';

beforeEach(openCamillesPhone);
afterEach(closePhone);

const addCard = async () => {
  await openMainStack(store, { AddCreditCardModal });
  await fireEvent.changeText(screen.getByPlaceholderText('1234 1234 1234 1234'), '4242424242424242');
  await fireEvent.press(screen.getByRole('button', { name: 'Add ' }));
};

/** Resolves while the bank is still confirming the card. */
const addCardOfSlowBank = async () => {
  standIns.payment.answer('confirmSetupIntent', { after: 100 });
  await addCard();
  await waitFor(() => expect(callsTo('payment')).toEqual(['confirmSetupIntent']));
};

it('ignores further presses while the bank confirms the card', async () => {
  await addCardOfSlowBank();
  expect(screen.getByRole('button', { name: /Add/ })).toBeBusy();
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
});

it('saves no card for the next customer if the bank confirms it after a sign-out', async () => {
  await addCardOfSlowBank();
  setAuthorizationToken('the token of the next customer');
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(requestsOf(CREATION)).toEqual([]);
});

it.each([
  ['this card', 'pm_new', 'Your new card has been added.'],
  ['only an earlier card', 'pm_earlier', 'Out of order'],
])('after a failed request that saved %s, shows the right result', async (_, savedId, message) => {
  queryClient.setQueryData(CREDIT_CARDS_QUERY_KEY, []);
  const [card] = marketplace.state.creditCards;
  if (card) card.stripe_id = savedId;
  marketplace.mockResponse(CREATION, { status: 503, body: { error: 'Out of order' } });
  await addCard();
  await screen.findByText(message);
});
