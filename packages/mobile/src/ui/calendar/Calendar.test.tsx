import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { colors } from '@/ui/tokens/colors';
import { Calendar } from './Calendar';

setI18nConfig({ translations: mobile, locale: 'en' });

const minDate = localDateTime('2026-08-10T15:30');
const maxDate = localDateTime('2026-09-20');
const day = (date: string) => screen.getByTestId(`native.calendar.day_${date}`);

afterEach(() => jest.useRealTimers());

it('reports the start of the pressed day in the time zone of the country, and ignores days out of range', async () => {
  const onDayPress = jest.fn();
  await render(<Calendar minDate={minDate} maxDate={maxDate} markedDates={{}} onDayPress={onDayPress} />);

  await fireEvent.press(day('2026-08-09'));
  expect(onDayPress).not.toHaveBeenCalled();
  await fireEvent.press(day('2026-08-10'));
  expect(onDayPress.mock.lastCall?.[0].toISOString()).toBe('2026-08-10T00:00:00.000+02:00');

  await fireEvent.press(screen.getByLabelText('Next month'));
  expect(screen.getByRole('heading')).toHaveTextContent('September 2026');
  await fireEvent.press(day('2026-09-21'));
  expect(onDayPress).toHaveBeenCalledTimes(1);
});

it('shows only the months that have a day to choose', async () => {
  await render(<Calendar minDate={minDate} maxDate={maxDate} markedDates={{}} onDayPress={jest.fn()} />);
  const months = [];
  for (const arrow of ['Previous month', 'Next month', 'Next month', 'Previous month']) {
    await fireEvent.press(screen.getByLabelText(arrow));
    months.push(screen.getByRole('heading').props.children);
  }
  expect(months).toEqual(['August 2026', 'September 2026', 'September 2026', 'August 2026']);
});

it('tells screen readers on phones which days cannot be chosen', async () => {
  const august = { minDate, maxDate: localDateTime('2026-09-01'), markedDates: {}, onDayPress: jest.fn() };
  await render(<Calendar {...august} />);
  const days = ['2026-08-09', '2026-08-10', '2026-08-31', '2026-09-01', '2026-09-02'];
  const isDisabled = (date: string) => day(date).props.accessibilityState.disabled;
  expect(days.filter(isDisabled)).toEqual(['2026-08-09', '2026-09-02']);
});

it('shows the selected day as selected even if it is also another date of the order', async () => {
  const markedDates = {
    '2026-08-12': { isPrimary: true, isSecondary: true },
    '2026-08-13': { isSecondary: true },
  };
  await render(
    <Calendar minDate={minDate} maxDate={maxDate} markedDates={markedDates} onDayPress={jest.fn()} />,
  );
  expect(day('2026-08-12')).toHaveStyle({ backgroundColor: colors.primary100 });
  expect(day('2026-08-13')).toHaveStyle({ backgroundColor: colors.primary20 });
  expect(screen.getByLabelText(/selected/)).toBe(day('2026-08-12'));
});

it.each([
  [0, colors.primary100, 1],
  [1, colors.ink50, 0],
])(
  'shows today in the country as available only if it can be chosen: first day is today + %i',
  async (days, color, buttons) => {
    // Already 11 August in France.
    jest.useFakeTimers({ now: new Date('2026-08-10T23:00:00Z') });
    const today = '2026-08-11';
    const from = localDateTime(today).add(days, 'day');
    await render(<Calendar minDate={from} maxDate={from} markedDates={{}} onDayPress={jest.fn()} />);
    expect(screen.queryAllByRole('button', { name: /today/ })).toHaveLength(buttons);
    expect(within(day(today)).getByText(/\d/)).toHaveStyle({ color });
  },
);
