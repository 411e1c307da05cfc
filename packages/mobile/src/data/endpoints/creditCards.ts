import type { SavedCreditCard } from '@tolvik/common/savedCreditCard';
import { get, request } from '@/core/http/client';
import { pathSegment } from '@/core/http/url';
import { readList, readRecord } from './responses';

/** Sent twice if it fails. After half a minute, customers can pay with a new card. */
const SAVED_CARDS_TIMEOUT_MS = 15_000;

export const creditCards = {
  get: async () =>
    readList(
      await get<SavedCreditCard[] | null>('/customer/credit_cards', { timeout: SAVED_CARDS_TIMEOUT_MS }),
    ),
  /** Returns the secret that the payment service needs to save a new card. */
  initiate: async () => readRecord(await get<{ client_secret: string }>('/customer/credit_cards/new')),
  /** Adds the card that the payment service has saved. */
  create: (setupIntentId: string) =>
    request('POST', '/customer/credit_cards', { body: { stripe_setup_intent_id: setupIntentId } }),
  delete: (stripeId: string) => request('DELETE', `/customer/credit_cards/${pathSegment(stripeId)}`),
};
