import type { PotentialWarning } from '@tolvik/common/bookings/basketState';
import type { PotentialRequest } from '@tolvik/common/bookings/potentialRequest';
import type { OrderRecord, PotentialRecord, Received } from '@tolvik/common/bookings/types';
import type { ProAccount, ProChoiceSource, ProGender } from '@tolvik/common/pros/types';
import { get, post, put } from '@/data/http/client';
import { pathSegment } from '@/data/http/url';

type Answer<Data> = { data: Data };
type Wrapped<Record> = Record | Answer<Record>;

export type TimeSlots = {
  /** Start times that can't be booked. */
  closed_time_slots: string[];
  min_appointment?: string | null;
  min_appointment_delay?: number | null;
};

export type TimeSlotsQuery = {
  zipCode?: string;
  universe: string;
  /** With its offset. */
  date?: string;
  prestations?: string[];
  proGender?: ProGender;
  exclusivePro: boolean;
  proChoiceSources?: ProChoiceSource[];
  weeklyRecurrence?: number;
};

export type ValidationAnswer = {
  skip_preauthorization: boolean | null;
  stripe_client_secret: string | null;
  warnings?: PotentialWarning[];
};

export type NewProRequest = { publicId: string; cancellationReason: string; origin?: string };

export type PreviousProsQuery = {
  universe: string;
  zipCode: string;
  prestations?: string[];
  weeklyRecurrence?: number;
  duration?: number;
};

export const timeSlots = {
  get: (query: TimeSlotsQuery) =>
    get<Answer<TimeSlots>>('/customer/time_slots', {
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
    }),
};

export const potentials = {
  validate: (potential: PotentialRequest) =>
    post<ValidationAnswer>('/customer/potentials/validate', { body: { potential } }),
  create: (potential: PotentialRequest) =>
    post<Received<PotentialRecord>>('/customer/potentials', { body: { potential } }),
  update: (id: string, potential: PotentialRequest) =>
    put<Answer<Received<PotentialRecord>>>(`/customer/potentials/${pathSegment(id)}`, {
      body: { potential },
    }),
  findNewPro: ({ publicId, cancellationReason, origin }: NewProRequest) =>
    put<Wrapped<Received<PotentialRecord>>>(`/customer/potentials/${pathSegment(publicId)}/find_new_pro`, {
      body: { cancellation_reason: cancellationReason, origin },
    }),
  updatePotentialProGender: ({ publicId, proGender }: { publicId: string; proGender: ProGender }) =>
    put<Wrapped<Received<PotentialRecord>>>(`/customer/potentials/${pathSegment(publicId)}/pro_gender`, {
      body: { pro_gender: proGender },
    }),
};

export const orders = {
  get: (id: string) => get<Answer<Received<OrderRecord>>>(`/customer/orders/${pathSegment(id)}`),
  createChangeRequest: (id: string, potential: PotentialRequest) =>
    post<Answer<{ order: Received<OrderRecord> }>>(`/customer/orders/${pathSegment(id)}/change_requests`, {
      body: { potential },
    }),
};

export const proAccounts = {
  checkAvailability: (universe: string, zip_code?: string, lat?: number, lng?: number) =>
    get<Answer<{ available: boolean }>>('/customer/pro_accounts/check_availability', {
      query: { universe, zip_code, lat, lng },
    }),
  getPrevious: ({ universe, zipCode, prestations, weeklyRecurrence, duration }: PreviousProsQuery) =>
    get<Answer<ProAccount[]>>('/customer/pro_accounts/previous', {
      query: { universe, zip_code: zipCode, prestations, weekly_recurrence: weeklyRecurrence, duration },
    }),
};
