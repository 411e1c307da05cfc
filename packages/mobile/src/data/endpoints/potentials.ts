import type { PotentialRequest, ValidationAnswer } from '@tolvik/common/bookings/potentialRequest';
import type { Pause, PotentialRecord, Received } from '@tolvik/common/bookings/types';
import type { ProGender } from '@tolvik/common/pros/types';
import { get, post, put, request } from '@/data/http/client';
import type { Answer, Wrapped } from './answers';
import { bookingPath } from './bookingPath';

export type NewProRequest = { publicId: string; cancellationReason: string; origin?: string };

const path = (id: string) => bookingPath('potential', id);

/** A request for a pro. Once accepted, it still holds what its sessions have in common. */
export const potentials = {
  validate: (potential: PotentialRequest) =>
    post<ValidationAnswer>('/customer/potentials/validate', { body: { potential } }),
  create: (potential: PotentialRequest) =>
    post<Received<PotentialRecord>>('/customer/potentials', { body: { potential } }),
  get: (id: string) => get<Answer<Received<PotentialRecord>>>(path(id)),
  getNextOrder: (id: string) =>
    get<{ data?: { public_id?: string | null } | null }>(`${path(id)}/orders/next`),
  update: (id: string, potential: PotentialRequest) =>
    put<Answer<Received<PotentialRecord>>>(path(id), { body: { potential } }),
  setInstantTaxCreditInterest: (id: string, isInterested: boolean) =>
    request('PUT', path(id), { body: { potential: { instant_tax_credit_interested: isInterested } } }),
  findNewPro: ({ publicId, cancellationReason, origin }: NewProRequest) =>
    put<Wrapped<Received<PotentialRecord>>>(`${path(publicId)}/find_new_pro`, {
      body: { cancellation_reason: cancellationReason, origin },
    }),
  updatePotentialProGender: ({ publicId, proGender }: { publicId: string; proGender: ProGender }) =>
    put<Wrapped<Received<PotentialRecord>>>(`${path(publicId)}/pro_gender`, {
      body: { pro_gender: proGender },
    }),
  acceptOtherPros: (id: string) =>
    put<Answer<Received<PotentialRecord>>>(`${path(id)}/exclusive_accept_other_pros`),
  getPauses: (id: string) => get<Answer<Pause[]>>(`${path(id)}/pauses`),
  pause: (id: string, body: Pause & { reason: string }) => request('POST', `${path(id)}/pauses`, { body }),
};
