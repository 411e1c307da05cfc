/*
 * Tests the dialog for a regular cleaning from the opened booking up to the navigation call.
 * Before each test the booking is opened and its edit button pressed, so every test starts with
 * the question on the screen and no choice made. Results are read from the screen, the navigation
 * mock and the basket in the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { orders } from '@/data/endpoints/orders';
import { openBooking } from '@/testing/openBooking';
import { closePhone, marketplace, openCamillesPhone, store } from '@/testing/phone';
import { skipPressDelay } from '@/testing/skipPressDelay';

/**
 * Jest hoists jest.mock above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
const mockNavigate = jest.fn();
jest.mock('@/navigation/hooks', () => ({
  ...jest.requireActual('@/navigation/hooks'),
  // Only this hook is replaced: the tests see which step would open, without leaving the screen.
  useMainStackNavigation: () => ({ navigate: mockNavigate }),
}));

const SESSION = 'GET /customer/orders/:id';
const QUESTION = 'What do you want to change?';

const press = (name: RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const choose = (name: RegExp) => fireEvent.press(screen.getByRole('radio', { name }));

beforeEach(async () => {
  // The mock is shared by the tests, so calls from an earlier one would break the checks that
  // nothing was opened.
  mockNavigate.mockClear();
  await openCamillesPhone();
  await openBooking('cleaning');
  await fireEvent.press(await screen.findByRole('button', { name: 'Edit one or all my sessions' }));
});
afterEach(() => {
  jest.restoreAllMocks();
  return closePhone();
});

const chooseNextSession = async () => {
  await choose(/Only one session/);
  // Choosing "one session" is not enough; a session must be picked too.
  expect(screen.getByRole('button', { name: /Next/ })).toBeDisabled();
  const [session] = screen.getAllByText(/ at 09:00$/);
  if (session) await fireEvent.press(session);
};

const closeDialog = async () => {
  const [closeButton] = screen.getAllByRole('button', { name: /^Close/ });
  if (closeButton) await fireEvent.press(closeButton);
};

it('stays open with an error until the session can be loaded', async () => {
  await chooseNextSession();
  // With `times: 1` only the first attempt fails, so the second press can succeed with the same
  // session still picked.
  marketplace.mockResponse(SESSION, { status: 500, body: { errors: ['Out of order'] }, times: 1 });
  await press(/Next/);
  await screen.findByText('Out of order');
  expect(mockNavigate).not.toHaveBeenCalled();

  skipPressDelay();
  await press(/Next/);
  await waitFor(() => expect(mockNavigate).toHaveBeenCalledWith('CleaningDuration'));
  expect(screen.queryByText(QUESTION)).toBeNull();
  expect(store.getState().basket.updateAllOccurrences).toBe(false);
});

it('shows the error of a failed attempt only until the dialog is closed', async () => {
  await chooseNextSession();
  marketplace.mockResponse(SESSION, { status: 500, body: { errors: ['Out of order'] }, times: 1 });
  await press(/Next/);
  await screen.findByText('Out of order');
  await closeDialog();
  expect(screen.queryByText('Out of order')).toBeNull();
});

it('does not start the modification if the customer closes the dialog while the session is loading', async () => {
  await chooseNextSession();
  // Keeps the request unanswered, so that the dialog can be closed while the session is loading.
  // Calling respond then lets the answer through.
  const respond = marketplace.holdResponse(SESSION);
  const get = jest.spyOn(orders, 'get');
  await press(/Next/);
  await closeDialog();
  respond();
  // Waits for the late answer before checking. Otherwise the checks below could pass merely
  // because nothing had arrived yet.
  await act(async () => void (await get.mock.results[0]?.value));
  expect(mockNavigate).not.toHaveBeenCalled();
  expect(store.getState().basket.mode).toBe('creation');
});

it('starts the modification of all sessions', async () => {
  await choose(/All my sessions/);
  // Next works at once here, since no session has to be picked for this choice.
  await press(/Next/);
  expect(mockNavigate).toHaveBeenCalledWith('CleaningFrequency');
  expect(screen.queryByText(QUESTION)).toBeNull();
});
