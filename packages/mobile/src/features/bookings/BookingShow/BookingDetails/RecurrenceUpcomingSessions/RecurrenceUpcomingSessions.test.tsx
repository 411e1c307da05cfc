import { fireEvent, render, screen } from '@testing-library/react-native';
import { cleaningOrder } from '@tolvik/common/bookings/booking.fixture';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { readTexts } from '../../../../../../jest/readTexts';
import { RecurrenceUpcomingSessions } from './RecurrenceUpcomingSessions';

const mockNavigate = jest.fn();
jest.mock('@/navigation/hooks', () => ({ useMainStackNavigation: () => ({ navigate: mockNavigate }) }));

const RHYTHM = 'Then every other Monday at 09:00.';

beforeEach(() => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  setDateLocale();
});

const show = (count: number) => {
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
  hasRhythm: screen.queryByText(RHYTHM) !== null,
});

it('shows a few sessions with their rhythm', async () => {
  await show(3);
  expect(countShown()).toEqual({ sessions: 3, hasRhythm: true });
  expect(screen.queryByText('Show more sessions')).toBeNull();
  expect(readTexts().slice(1, 6).join(' ')).toBe(
    'AUG 01 Saturday at 09:00 · 2h30 €25.00 (€50.00 before tax credit)',
  );
  await fireEvent.press(screen.getByText(/^Monday/));
  expect(mockNavigate).toHaveBeenCalledWith('RecurrenceOrderDetails', { publicId: 'session_2' });
});

it.each([5, 8])('folds %i sessions', async (count) => {
  await show(count);
  expect(countShown()).toEqual({ sessions: 5, hasRhythm: false });
  await fireEvent.press(screen.getByText('Show more sessions'));
  expect(countShown()).toEqual({ sessions: count, hasRhythm: true });
  expect(screen.getByText('Show less sessions')).toBeVisible();
});
