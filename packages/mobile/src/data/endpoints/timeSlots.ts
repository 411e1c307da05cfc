import type { TimeSlots } from '@tolvik/common/bookings/types';
import { fillLists } from '@tolvik/common/fillLists';
import type { ProChoiceSource, ProGender } from '@tolvik/common/pros/types';
import { getRecord } from './responses';

export type TimeSlotsQuery = {
  zipCode?: string;
  universe: string;
  /** With its UTC offset. */
  date?: string;
  prestations?: string[];
  proGender?: ProGender;
  exclusivePro: boolean;
  proChoiceSources?: ProChoiceSource[];
  weeklyRecurrence?: number;
};

/** The screens also work without the response, so don't show a spinner for longer. */
const TIMEOUT_MS = 10_000;

export const timeSlots = {
  get: async (query: TimeSlotsQuery) => {
    const { data } = await getRecord<TimeSlots>('/customer/time_slots', {
      timeout: TIMEOUT_MS,
      query: {
        zip_code: query.zipCode,
        universe: query.universe,
        date: query.date,
        prestations: query.prestations,
        pro_gender: query.proGender,
        exclusive_pro: query.exclusivePro,
        pro_choice_sources: query.proChoiceSources,
        weekly_recurrence: query.weeklyRecurrence,
      },
    });
    return { data: fillLists(data, 'closed_time_slots') };
  },
};
