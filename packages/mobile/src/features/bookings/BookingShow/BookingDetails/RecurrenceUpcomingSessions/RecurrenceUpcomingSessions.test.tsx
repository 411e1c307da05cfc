/*
 * Renders `RecurrenceUpcomingSessions` with its real rows and English texts and checks what can be
 * read and pressed. `renderSessions` builds a list of a given length, and `countShown` reduces the
 * screen to two facts: how many sessions are visible and whether the frequency is.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { cleaningOrder } from '@tolvik/common/bookings/booking.fixture';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { readTexts } from '@/testing/readTexts';
import { RecurrenceUpcomingSessions } from './RecurrenceUpcomingSessions';

const mockNavigate = jest.fn();
// Jest hoists this call above the imports. The factory may refer to `mockNavigate` because the
// name begins with `mock`, and it reads the constant only during rendering.
jest.mock('@/navigation/hooks', () => ({ useMainStackNavigation: () => ({ navigate: mockNavigate }) }));

const FREQUENCY = 'Then every other Monday at 09:00.';

beforeEach(() => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  setDateLocale();
});

const renderSessions = (count: number) => {
  // The index becomes a single digit of the day, so the dates are valid for up to nine sessions.
  const recurrence_orders = Array.from({ length: count }, (_, index) => ({
    public_id: `session_${index}`,
    appointment: `2026-08-0${index + 1} 09:00:00`,
    duration: 150,
    total_price: 5000,
    total_price_after_itc: 2500,
  }));
  return render(<RecurrenceUpcomingSessions booking={{ ...cleaningOrder, recurrence_orders }} />);
};

/**
 * The sessions share one price, so the number of price texts is the number of rows.
 */
const countShown = () => ({
  sessions: screen.getAllByText('€25.00 (€50.00 before tax credit)').length,
  hasFrequency: screen.queryByText(FREQUENCY) !== null,
});

it('shows a short list completely, with the frequency', async () => {
  await renderSessions(3);
  expect(countShown()).toEqual({ sessions: 3, hasFrequency: true });
  expect(screen.queryByText('Show more sessions')).toBeNull();
  // Index 0 is the heading; the next five texts are the month, day, weekday with time, duration
  // and price of the first row.
  expect(readTexts().slice(1, 6).join(' ')).toBe(
    'AUG 01 Saturday at 09:00 · 2h30 €25.00 (€50.00 before tax credit)',
  );
  // 3 August 2026 is a Monday, so this is the third session, with index 2.
  await fireEvent.press(screen.getByText(/^Monday/));
  expect(mockNavigate).toHaveBeenCalledWith('RecurrenceOrderDetails', { publicId: 'session_2' });
});

it.each([5, 8])('collapses a list of %i sessions', async (count) => {
  await renderSessions(count);
  // Five is the smallest length that collapses: no session is hidden, but the frequency is.
  expect(countShown()).toEqual({ sessions: 5, hasFrequency: false });
  await fireEvent.press(screen.getByText('Show more sessions'));
  expect(countShown()).toEqual({ sessions: count, hasFrequency: true });
  expect(screen.getByText('Show less sessions')).toBeVisible();
});

it('shows the usual day although the session on screen was moved', async () => {
  const booking = {
    ...cleaningOrder,
    appointment: '2026-07-15 14:00:00',
    recurrence_next_appointment: '2026-07-27 09:00:00',
  };
  await render(<RecurrenceUpcomingSessions booking={booking} />);
  expect(screen.getByText(FREQUENCY)).toBeVisible();
});
