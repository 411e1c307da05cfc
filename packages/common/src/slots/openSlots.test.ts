import { localDateTime } from '../dates/localDateTime';
import { getOpenSlots } from './openSlots';
import { getChildcareSchedulesBetween } from './slotGrid';

const today = localDateTime('2026-07-07T00:00:00');
const at = (time: string) => localDateTime(`2026-07-07T${time}:00`);

const open = (options: Partial<Parameters<typeof getOpenSlots>[0]>) =>
  getOpenSlots({
    business_hours: { start: { hour: 17, minute: 0 }, end: { hour: 20, minute: 0 } },
    selectedDate: today,
    closedTimeSlots: [],
    ...options,
  });

it.each([
  ['all day', {}, ['17:00', '17:30', '18:00', '18:30', '19:00', '19:30']],
  ['from the minimum appointment on its day', { minimumAppointment: at('18:47') }, ['19:00', '19:30']],
  [
    'from the minimum appointment, even if it is before the opening hour',
    { minimumAppointment: at('16:10') },
    ['16:30', '17:00', '17:30', '18:00', '18:30', '19:00', '19:30'],
  ],
  [
    'all day if the minimum appointment is on an earlier day',
    { minimumAppointment: at('19:10').subtract(1, 'day') },
    ['17:00', '17:30', '18:00', '18:30', '19:00', '19:30'],
  ],
  [
    'never if the minimum appointment is on a later day',
    { minimumAppointment: at('00:00').add(1, 'day') },
    [],
  ],
  [
    'all day except at the closed slots',
    { closedTimeSlots: [at('17:30'), at('18:00').add(1, 'day')], minimumAppointment: at('17:00') },
    ['17:00', '18:00', '18:30', '19:00', '19:30'],
  ],
  [
    'at the times that are already booked, even if they are closed',
    {
      minimumAppointment: at('19:00'),
      closedTimeSlots: [at('19:30')],
      selectedAppointments: [at('19:30'), at('10:00'), at('11:00').add(1, 'day')],
    },
    ['10:00', '19:00', '19:30'],
  ],
])('is open %s', (_, options, slots) => {
  expect(open(options)).toEqual(slots);
});

it('has the usual number of slots on the day of a daylight saving change', () => {
  const day = localDateTime('2026-03-29T00:00:00');
  const business_hours = { start: { hour: 0, minute: 0 }, end: { hour: 4, minute: 0 } };
  expect(open({ selectedDate: day, business_hours })).toHaveLength(8);
});

it('offers the end of the range for childcare, even between two steps', () => {
  expect(getChildcareSchedulesBetween(at('23:20'), at('23:59'))).toEqual(['23:30', '23:45', '23:59']);
  expect(getChildcareSchedulesBetween(at('23:45'), at('00:15').add(1, 'day'))).toEqual([
    '23:45',
    '00:00',
    '00:15',
  ]);
  expect(getChildcareSchedulesBetween(at('12:01'), at('12:10'))).toEqual([]);
});
