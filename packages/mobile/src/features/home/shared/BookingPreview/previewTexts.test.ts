/*
 * Checks the status, button and appointment texts of a booking preview together, for five kinds of
 * booking. Each case lists only the fields that differ from a base order.
 */
import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import { setDateTimeLocale } from '@tolvik/common/dates/localDateTime';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { getAppointmentLines, getButtonText, getStatusText } from './previewTexts';

// Set before the tests run, because the expected strings depend on both: the wording on the
// translations, and dates such as "Tue 2 Mar at 14:30" on the date locale.
setI18nConfig({ translations: mobile, locale: 'en' });
setDateTimeLocale('en-gb');

/**
 * 2 March 2027 is a Tuesday, hence "Every Tuesday" in the case of the regular cleaning.
 */
const BOOKING: BookingPreviewItem = {
  public_id: 'booking_1',
  type: 'order',
  universe: 'cleaning',
  stage: 'Accepted',
  title: 'Cleaning',
  subtitle: '2h',
  appointment: '2027-03-02 14:30:00',
  prestations: [['house_cleaning']],
};
/**
 * Starts in another month than the appointment, so "From Apr 2027" proves that `starts_at` is used
 * and not the date in March.
 */
const REGULAR_CHILDCARE: Partial<BookingPreviewItem> = {
  universe: 'childcare',
  prestations: [['recurring_childcare']],
  starts_at: '2027-04-01',
};

it.each<[string, Partial<BookingPreviewItem>, string, string, string[]]>([
  ['one session', {}, 'Confirmed session', 'See my session', ['**Tue 2 Mar at 14:30**']],
  [
    'a request for one session',
    { type: 'potential' },
    'Request in progress',
    'View my request',
    ['Desired session **Tue 2 Mar at 14:30**'],
  ],
  [
    'a regular cleaning',
    { weekly_recurrence: 1 },
    'Confirmed sessions',
    'See my sessions',
    ['Every Tuesday', 'Next session: **Tue 2 Mar at 14:30**'],
  ],
  [
    'the meeting before a regular childcare',
    { ...REGULAR_CHILDCARE, free_meeting: true },
    'Free meeting confirmed',
    'View my free meeting',
    ['**Tue 2 Mar at 14:30**'],
  ],
  [
    'a request for regular childcare',
    { ...REGULAR_CHILDCARE, type: 'potential' },
    'Request in progress',
    'View my request',
    ['From **Apr 2027**'],
  ],
])('describes %s', (_, overrides, status, button, lines) => {
  const booking = { ...BOOKING, ...overrides };
  expect([getStatusText(booking), getButtonText(booking), getAppointmentLines(booking)]).toEqual([
    status,
    button,
    lines,
  ]);
});
