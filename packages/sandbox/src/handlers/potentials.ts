/*
 * Checks, creates, shows and changes booking requests. The body is turned into details by
 * `readDetails` and goes through `checkRequest` before anything is stored, whether the app
 * validates, creates or changes a booking. Creating also takes the payment and publishes the
 * potential in the shared state. Later changes depend on whether the request is still waiting for
 * a pro.
 */
import type { PotentialRequest, ValidationResponse } from '@tolvik/common/basket/potentialRequest';
import { checkRequest } from '../bookings/checkRequest.ts';
import { createPotential, publish, readProChoices } from '../bookings/createPotential.ts';
import { getDuplicateWarnings } from '../bookings/duplicate.ts';
import { ownPotentials, potentialInPath } from '../bookings/find.ts';
import { payFor, rememberCard } from '../bookings/payment.ts';
import { readDetails } from '../bookings/readDetails.ts';
import { isWaiting, nextOrderOf, sessionsOf } from '../bookings/stages.ts';
import { toPotential } from '../bookings/toPotential.ts';
import { getBodyObject } from '../http/body.ts';
import { type Call, type Handlers, invalid } from '../http/response.ts';
import { type Multilingual, text } from '../http/text.ts';
import { requestMembership } from '../membership.ts';
import { requireAccount } from './requireAccount.ts';

/** The booking request in the body, not validated yet. */
export const readBookingRequest = (call: Call): Partial<PotentialRequest> => getBodyObject(call, 'potential');

export const potentials: Handlers = {
  'POST /customer/potentials/validate': (call): Multilingual<ValidationResponse> => {
    const { checkout } = call.state;
    // Runs the same reading and checking as the real request, but neither pays nor stores a
    // booking, so the app can call it repeatedly.
    const details = readDetails(call, readBookingRequest(call));
    checkRequest(details, call.state);
    return {
      skip_preauthorization: checkout.skipPreauthorization,
      warnings: [...checkout.warnings, ...getDuplicateWarnings(call, details)],
    };
  },

  'POST /customer/potentials': (call) => {
    const account = requireAccount(call);
    const request = readBookingRequest(call);
    const details = readDetails(call, request);
    // The order matters: an error in the check stops the request before the payment, and an error
    // in the payment stops it before the card is remembered, the membership requested or the
    // booking published.
    checkRequest(details, call.state);
    payFor(request, details, call.state);
    rememberCard(request, account, call.state);
    if (request.membership_requested) requestMembership(account);

    // Must be read before `publish`, because the new potential would otherwise count as an earlier
    // one.
    const isFirst = ownPotentials(call).length === 0;
    const potential = publish(
      call.state,
      createPotential(account.user.public_id, details, readProChoices(request)),
    );
    // The last fields are derived from the price: with a total of 4550, the pro's base price is
    // 4550 * 0.75 = 3412.5, rounded to 3413, and the predicted value is 13650.
    return {
      ...toPotential(potential, call.state),
      zoho_name: potential.public_id.toUpperCase(),
      tracked_object_id: potential.public_id,
      user_first_potential: isFirst,
      pro_price_base: Math.round(details.total_price * 0.75),
      creation_type: 'customer',
      predicted_ltv: details.total_price * 3,
    };
  },

  'GET /customer/potentials/:id': (call) => ({ data: toPotential(potentialInPath(call), call.state) }),

  /** The order to show in place of a request that a pro has accepted. */
  'GET /customer/potentials/:id/orders/next': (call) => ({
    data: { public_id: nextOrderOf(call.state, potentialInPath(call))?.public_id },
  }),

  'POST /customer/potentials/:id/call_me_back': (call) => ({
    data: { public_id: potentialInPath(call).public_id },
  }),

  'PUT /customer/potentials/:id': (call) => {
    const potential = potentialInPath(call);
    const request = readBookingRequest(call);
    // True only if this is the single field of the request, since two keys would be joined with a
    // comma. This change is allowed at any stage, so it comes before the check that the request is
    // still waiting.
    if (Object.keys(request).join() === 'instant_tax_credit_interested') {
      // Sessions have details of their own, so the choice is written to the potential and to each
      // of its sessions.
      for (const { details } of [potential, ...sessionsOf(call.state, potential.public_id)]) {
        details.instant_tax_credit_interested = request.instant_tax_credit_interested;
      }
      return { data: toPotential(potential, call.state) };
    }
    if (!isWaiting(potential)) {
      throw invalid(
        text('Cette demande ne peut plus être modifiée', 'This request can no longer be changed'),
      );
    }
    const details = readDetails(call, request, potential.details);
    // Gets the earlier details as well, so that the check can tell a change from a new request.
    checkRequest(details, call.state, potential.details);
    const proChoices = readProChoices(request);
    // Assigned only after the check, so a refused change leaves the earlier details in place.
    potential.details = details;
    // A request that names no pros keeps the earlier choice instead of clearing it.
    if (proChoices.length > 0) potential.proChoices = proChoices;
    return { data: toPotential(potential, call.state) };
  },
};
