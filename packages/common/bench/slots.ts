import type { BusinessHours } from '../src/catalogue/types';
import { localDateTime } from '../src/dates/localDateTime';
import type { ProAccount, Unavailability } from '../src/pros/types';
import { isProAvailable } from '../src/slots/availability';
import { getAppointmentsCount, getDaysOfWeek, getDayTitle } from '../src/slots/dayCards';
import {
  getNearProsForSelectedDay,
  initializeMarkedSlots,
  setPrimaryAndSecondary,
} from '../src/slots/markedSlots';
import { getOpenSlots } from '../src/slots/openSlots';
import { measure } from './measure';

const PROS = 20;
const BUSY_PERIODS = 50;
const WEEKDAYS = [0, 1, 2, 3, 4, 5, 6];

const minimumAppointment = localDateTime('2026-07-06T09:10:00');
const business_hours: BusinessHours = { start: { hour: 7, minute: 0 }, end: { hour: 22, minute: 0 } };
const API_FORMAT = 'YYYY-MM-DD HH:mm:ss';

/** One hour with another customer, every five hours. For an hour before and after, the pro is nearby. */
const buildBusyPeriod = (rank: number, pro: number): Unavailability => {
  const begin = minimumAppointment.add(300 * rank + 10 * pro, 'minute');
  const inMinutes = (minutes: number) => begin.add(minutes, 'minute').format(API_FORMAT);
  return { begin: inMinutes(0), end: inMinutes(60), near: { begin: inMinutes(-60), end: inMinutes(120) } };
};

const buildPro = (pro: number): ProAccount => ({
  id: pro,
  public_id: `pro_${pro}`,
  first_name: `Pro ${pro}`,
  gender: 'woman',
  next_available_day: '2026-07-06',
  opening_hours: WEEKDAYS.map((weekday) => ({ weekday, ...business_hours })),
  absences: [{ off_from: '2026-08-01', off_until: '2026-08-15' }],
  unavailabilities: Array.from({ length: BUSY_PERIODS }, (_, rank) => buildBusyPeriod(rank, pro)),
});

/** Milliseconds to list the days, then the hours of one day, for a customer who accepts only these 20 pros. */
export const measureSlots = () => {
  const wantedPros = Array.from({ length: PROS }, (_, index) => buildPro(index));
  const closedTimeSlots = Array.from({ length: 40 }, (_, rank) =>
    minimumAppointment.add(90 * rank, 'minute'),
  );
  const primary = localDateTime('2026-07-08T10:00:00');
  const secondary = [localDateTime('2026-07-08T15:00:00'), localDateTime('2026-07-09T10:00:00')];
  const appointment = { primary, secondary };
  const basketDuration = 90;

  const openDay = (selectedDate = primary) =>
    getOpenSlots({ business_hours, selectedDate, minimumAppointment, closedTimeSlots });

  const listDays = () =>
    getDaysOfWeek(minimumAppointment).map((date) => {
      const openSlots = openDay(date);
      return {
        title: getDayTitle(date, primary, minimumAppointment),
        count: getAppointmentsCount(date, appointment, minimumAppointment),
        pros: wantedPros.filter((pro) => isProAvailable({ openSlots, date, pro, basketDuration })),
      };
    });

  const listHours = () => {
    const openSlots = openDay();
    const markedSlots = initializeMarkedSlots({
      openSlots,
      selectedDate: primary,
      wantedPros,
      holidays: ['2026-07-14'],
      areAllWantedProChoicesExclusive: true,
      universe: { reference: 'massage' },
      basketDuration,
    });
    return [
      setPrimaryAndSecondary(markedSlots, primary, secondary.slice(0, 1)),
      getNearProsForSelectedDay({ openSlots, markedSlots }),
    ];
  };

  return measure(() => [listDays(), listHours()]);
};
