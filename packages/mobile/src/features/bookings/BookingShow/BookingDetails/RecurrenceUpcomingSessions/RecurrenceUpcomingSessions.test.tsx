import { fireEvent, render, screen } from '@testing-library/react-native';
import { cleaningOrder } from '@tolvik/common/bookings/booking.fixture';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { readTexts } from '@/testing/readTexts';
import { RecurrenceUpcomingSessions } from './RecurrenceUpcomingSessions';

const mockNavigate = jest.fn();
jest.mock('@/navigation/hooks', () => ({ useMainStackNavigation: () => ({ navigate: mockNavigate }) }));

const FREQUENCY = 'Then every other Monday at 09:00.';

beforeEach(() => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  setDateLocale();
});

const renderSessions = (count: number) => {
  const recurrence_orders = Array.from({ length: count }, (_, index) => ({
    public_id: `session_${index}`,
    appointment: `2026-08-0${index + 1} 09:00:00`,
    duration: 150,
    total_price: 5000,
    total_price_after_itc: 2500,
  }));
  return render(<RecurrenceUpcomingSessions booking={{ ...cleaningOrder, recurrence_orders }} />);
};

const countShown = () => ({
  sessions: screen.getAllByText('€25.00 (€50.00 before tax credit)').length,
  hasFrequency: screen.queryByText(FREQUENCY) !== null,
});

it('shows a short list completely, with the frequency', async () => {
  await renderSessions(3);
  expect(countShown()).toEqual({ sessions: 3, hasFrequency: true });
  expect(screen.queryByText('Show more sessions')).toBeNull();
  expect(readTexts().slice(1, 6).join(' ')).toBe(
    'AUG 01 Saturday at 09:00 · 2h30 €25.00 (€50.00 before tax credit)',
  );
  await fireEvent.press(screen.getByText(/^Monday/));
  expect(mockNavigate).toHaveBeenCalledWith('RecurrenceOrderDetails', { publicId: 'session_2' });
});

it.each([5, 8])('collapses a list of %i sessions', async (count) => {
  await renderSessions(count);
  expect(countShown()).toEqual({ sessions: 5, hasFrequency: false });
  await fireEvent.press(screen.getByText('Show more sessions'));
  expect(countShown()).toEqual({ sessions: count, hasFrequency: true });
  expect(screen.getByText('Show less sessions')).toBeVisible();
});

it('shows the usual day although the next session was moved', async () => {
  const moved = '2026-07-15 14:00:00';
  const recurrence_orders = ['2026-06-29 09:00:00', moved, '2026-07-27 09:00:00'].map((appointment) => ({
    public_id: appointment,
    appointment,
  }));
  const booking = { ...cleaningOrder, recurrence_orders, recurrence_next_appointment: moved };
  await render(<RecurrenceUpcomingSessions booking={booking} />);
  expect(screen.getByText(FREQUENCY)).toBeVisible();
});

it.each([
  ['09:00', 'Then 2 times a week at 09:00.'],
  ['14:00', '2 times a week.'],
])('names the hour only if both sessions of a week have it: 09:00 and %s', async (hour, frequency) => {
  const recurrence_orders = ['06 09:00', `09 ${hour}`, '13 09:00', '15 18:00', '20 09:00', `23 ${hour}`].map(
    (time) => ({ public_id: time, appointment: `2026-07-${time}:00` }),
  );
  const appointment = '2026-07-06 09:00:00';
  const booking = { ...cleaningOrder, appointment, weekly_recurrence: 2, recurrence_orders };
  await render(
    <RecurrenceUpcomingSessions booking={{ ...booking, recurrence_next_appointment: undefined }} />,
  );
  await fireEvent.press(screen.getByText('Show more sessions'));
  expect(screen.getByText(frequency)).toBeVisible();
});
