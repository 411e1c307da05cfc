import type { PostalAddress } from '@tolvik/common/address';
import type { BasketCustomer } from '@tolvik/common/basket/basketState';
import type { PotentialRequest, ValidationResponse } from '@tolvik/common/basket/potentialRequest';
import type { Pause, PotentialRecord, Serialized } from '@tolvik/common/bookings/types';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { Country, Currency } from '@tolvik/common/country';
import type { ProGender } from '@tolvik/common/pros/types';
import { get, post, put, request } from '@/core/http/client';
import { unreadableResponse } from '@/core/http/errorTexts';
import { bookingPath } from './bookingPath';
import {
  type DataResponse,
  getList,
  getRecord,
  type MaybeWrapped,
  readRecord,
  requireData,
  unwrapData,
} from './responses';

export type NewProRequest = { publicId: string; cancellationReason: string; origin?: string };

/** For Apple Pay, which needs a payment intent before the booking is created. */
export type PaymentIntentRequest = Partial<BasketCustomer> &
  Pick<PostalAddress, 'street_number' | 'street_name' | 'zip_code' | 'city'> & {
    currency: Currency;
    amount: number;
    universe: UniverseReference;
    country_code: Country;
  };

const path = (id: string) => bookingPath('potential', id);

/** Some responses contain the potential in `data`, others are the potential itself. */
const readPotential = async (response: Promise<MaybeWrapped<Serialized<PotentialRecord>>>) => {
  const potential = readRecord(unwrapData(await response));
  if (!potential.public_id) throw unreadableResponse(potential);
  return potential;
};

/**
 * A potential is a booking request. It still exists after a pro has accepted: it groups the sessions of the booking.
 */
export const potentials = {
  validate: async (potential: PotentialRequest) =>
    readRecord(await post<ValidationResponse>('/customer/potentials/validate', { body: { potential } })),
  create: (potential: PotentialRequest) =>
    readPotential(post('/customer/potentials', { body: { potential } })),
  createPaymentIntent: (payment_intent: PaymentIntentRequest) =>
    requireData(
      post<DataResponse<{ client_secret: string }>>('/customer/potentials/payment_intents', {
        body: { payment_intent },
      }),
    ),
  callMeBack: (id: string) => request('POST', `${path(id)}/call_me_back`),
  get: (id: string) => getRecord<Serialized<PotentialRecord>>(path(id)),
  getNextOrder: (id: string) =>
    get<{ data?: { public_id?: string | null } | null } | null>(`${path(id)}/orders/next`),
  update: (id: string, potential: PotentialRequest) =>
    requireData(put<DataResponse<Serialized<PotentialRecord>>>(path(id), { body: { potential } })),
  setInstantTaxCreditInterest: (id: string, isInterested: boolean) =>
    request('PUT', path(id), { body: { potential: { instant_tax_credit_interested: isInterested } } }),
  findNewPro: ({ publicId, cancellationReason, origin }: NewProRequest) =>
    readPotential(
      put(`${path(publicId)}/find_new_pro`, { body: { cancellation_reason: cancellationReason, origin } }),
    ),
  updatePotentialProGender: ({ publicId, proGender }: { publicId: string; proGender: ProGender }) =>
    readPotential(put(`${path(publicId)}/pro_gender`, { body: { pro_gender: proGender } })),
  acceptOtherPros: (id: string) =>
    requireData(put<DataResponse<Serialized<PotentialRecord>>>(`${path(id)}/exclusive_accept_other_pros`)),
  getPauses: (id: string) => getList<Pause>(`${path(id)}/pauses`),
  pause: (id: string, body: Pause & { reason: string }) => request('POST', `${path(id)}/pauses`, { body }),
};
