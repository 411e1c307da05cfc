/*
 * Tests the progress cards through the booking screen. `openBooking` shows a booking of the given
 * universe after the listed events, and the checks look at headings, buttons, texts and recorded
 * calls. A test that needs another answer from the marketplace mocks it before it opens the
 * booking, so that the screen loads the changed data.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { cleaningOrder } from '@tolvik/common/bookings/booking.fixture';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { openBooking } from '@/testing/openBooking';
import { callsTo, closePhone, listMessengerEvents, marketplace, openCamillesPhone } from '@/testing/phone';

/**
 * The request that sends the report of a late pro. It is named here so that a test can make it
 * fail.
 */
const REPORT = 'PUT /customer/orders/:id/alert_pro_late';

/**
 * Waits until the button exists, so callers can press right after an action that loads or opens
 * something. A string must match the whole name, a regular expression only a part of it.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

beforeEach(openCamillesPhone);
afterEach(closePhone);

// With no events, the universe alone sets the stage: a haircut starts as a request and a massage
// as a finished session. The haircut rows then use events to reach the other endings.
it.each<[UniverseReference, string[], title: string, text: RegExp]>([
  ['haircut', [], 'Request registered, now what?', /selecting your hairdresser/],
  ['massage', [], 'Session done', /Report an issue/],
  ['cleaning', [], 'Next session', /Fatou will be at your home/],
  ['childcare', [], 'Free meeting confirmed', /Yasmine has agreed to meet you/],
  ['beauty', [], 'Session cancelled', /charged €5.00 of cancellation fee/],
  ['haircut', ['noProIsFound'], 'Session cancelled', /no pro was available/],
  ['haircut', ['proAccepts', 'proCancels'], 'Session cancelled', /You will not be charged/],
  ['haircut', ['proAccepts', 'proDoesNotCome'], 'Session cancelled', /was not able to make it/],
])('shows the stage of a %s booking after the events %j', async (universe, events, title, text) => {
  await openBooking(universe, events);
  await screen.findByRole('heading', { name: title });
  expect(screen.getByText(text)).toBeVisible();
});

it('does not call a later session of a regular cleaning the next one', async () => {
  // Takes the place of the cleaning order from the table above, whose title is "Next session".
  marketplace.mockResponse('GET /customer/orders/:id', { body: { data: cleaningOrder } });
  await openBooking('cleaning');
  await screen.findByRole('heading', { name: 'Confirmed session' });
});

describe('a pro who is late', () => {
  const LATE = ['proAccepts', 'proIsLate'];

  it('can be reported only once', async () => {
    await openBooking('haircut', LATE);
    await press(/is late, what should I do/);
    await press('Report');
    await screen.findByText(/We received your report/);
    expect(screen.queryByRole('button', { name: /is late/ })).toBeNull();
    // The card's button and the modal's button must both be gone, so no second report can be sent.
    expect(screen.queryByRole('button', { name: 'Report' })).toBeNull();
    expect(listMessengerEvents()).toContain('pro_late');
  });

  it('can be reported again after a failure', async () => {
    // The error text of this answer is the one that the card's alert must show.
    marketplace.mockResponse(REPORT, { status: 500, body: { error: 'Out of order' }, times: 1 });
    await openBooking('haircut', LATE);
    await press(/is late, what should I do/);
    await press('Report');
    await screen.findByText('Out of order');
    // The modal closes on failure too, while the card's button stays for another try.
    expect(screen.queryByRole('button', { name: 'Report' })).toBeNull();
    expect(screen.getByRole('button', { name: /is late/ })).toBeEnabled();
  });
});

describe('after the session', () => {
  it('the customer can report an issue to the support, once', async () => {
    await openBooking('massage');
    await press('Report an issue');
    await screen.findByText(/We are sorry that everything didn't go as planned/);
    expect(screen.queryByRole('button', { name: 'Report an issue' })).toBeNull();
    expect(listMessengerEvents()).toContain('report_delivered_order_issue');
  });

  it.each([
    ['https://survey.test/1', 1],
    ['intent://pay#Intent;end', 0],
  ])('the survey at %s opens %d times', async (sat_survey_url, times) => {
    // The stage is overridden so that `ProgressCard` picks `DoneCard`, and the survey address
    // makes its primary button appear.
    const data = { ...cleaningOrder, stage: 'Done', sat_survey_url };
    marketplace.mockResponse('GET /customer/orders/:id', { body: { data } });
    await openBooking('massage');
    await press('Rate my session');
    // The button is there for both addresses, but the one with the `intent` scheme must not reach
    // the browser: zero calls are expected after the press.
    expect(callsTo('browser')).toHaveLength(times);
  });
});
