import { localDateTime } from '../dates/localDateTime';
import { setDateLocale } from '../dates/setDateLocale';
import { mobile } from '../texts/sets/mobile';
import { setI18nConfig } from '../texts/translate';
import {
  getAppointmentAccordionTitle,
  getAppointmentDescriptionIfNoSecondary,
} from './basketAppointmentTexts';

const day = localDateTime('2027-05-11');
const slot = localDateTime('2027-05-11T10:00:00');

beforeAll(() => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  setDateLocale();
});

it.each([
  [undefined, {}, 'Date of the session', 'Choose a date for your session'],
  [1, {}, 'Date of your first appointment', 'Pick the date of your first appointment.'],
  [0, { appointmentDate: day }, 'Tuesday 11 May', 'Let us know your availabilities'],
  [
    0.25,
    { appointmentDate: day },
    'First appointment on Tue 11 May, then every four weeks on Tuesday',
    'Choose the time of your sessions',
  ],
  [
    0.5,
    { appointmentDate: day },
    'First appointment on Tue 11 May, then every other Tuesday',
    'Choose the time of your sessions',
  ],
  [
    3,
    { appointmentDate: day },
    'First appointment Tue 11 May, then 3 times a week',
    'Pick the time of your first appointment.',
  ],
  [0, { appointmentDate: day, primary: slot }, 'Tue 11 May at 10:00', 'No other availability'],
  [
    1,
    { appointmentDate: day, primary: slot },
    'First appointment on Tue 11 May at 10:00, then every Tuesday',
    'No other availabilities selected',
  ],
])(
  'with a recurrence of %s and the choice %j, shows "%s" and "%s"',
  (weeklyRecurrence, chosen, title, description) => {
    expect(getAppointmentAccordionTitle({ ...chosen, weeklyRecurrence })).toBe(title);
    expect(getAppointmentDescriptionIfNoSecondary({ ...chosen, weeklyRecurrence })).toBe(description);
  },
);
