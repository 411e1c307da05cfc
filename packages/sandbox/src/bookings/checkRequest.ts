/*
 * Collects the reasons why booking details can't be accepted and throws them together as one 422
 * error. `checkRequest` gets the list from `getErrors`, which tests the service, the prestations,
 * the zone and the price itself and leaves the time to `getAppointmentError`. Passing the present
 * booking relaxes two rules: its universe may be closed to new requests, and an appointment that
 * stays the same isn't checked again.
 */
import { now } from '../clock.ts';
import { HttpError } from '../http/response.ts';
import { type Text, text } from '../http/text.ts';
import type { Memory } from '../memory.ts';
import { isAnyProFree } from '../pros.ts';
import { findOffer } from '../records/catalogue/catalogue.ts';
import { HOUSE_CLEANINGS } from '../records/catalogue/cleaning.ts';
import { minimumAppointment } from '../records/catalogue/toUniverse.ts';
import { servedZone } from '../records/zones.ts';
import type { BookingDetails } from './records.ts';
import { findService } from './services.ts';
import { isRecurringChildcare } from './stages.ts';

/**
 * Fixed-width, zero-padded fields from year to second, so that times of this shape sort
 * chronologically when compared as strings.
 */
const TIME = /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/;

/** Regular childcare has a weekly schedule and no appointment: the first day is agreed on later. */
const getAppointmentError = (details: BookingDetails, before?: BookingDetails): Text | undefined => {
  const { universe, country_code, appointment, pro_gender } = details;
  // Without the second condition, changing another field of a booking would fail once its
  // unchanged time has come too close.
  if (isRecurringChildcare(details) || (before && before.appointment === appointment)) return;
  const offer = findOffer(country_code, universe);
  // A null appointment becomes an empty string, which doesn't match the pattern, so it gets the
  // same error as a malformed one.
  if (!offer || !TIME.test(appointment ?? '')) {
    return text('Choisissez un rendez-vous', 'Choose an appointment');
  }
  const time = String(appointment);
  if (time < minimumAppointment(offer, now(country_code))) {
    return text('Ce rendez-vous est trop proche', 'This appointment is too soon');
  }
  if (!isAnyProFree({ country: country_code, universe, gender: pro_gender }, time)) {
    return text('Aucun pro n’est disponible à cette heure', 'No pro is available at that time');
  }
};

/** Each kind of cleaning has its own durations and options. */
const isCleaningOffered = ({ universe, prestations, duration }: BookingDetails) => {
  if (universe !== 'cleaning') return true;
  const references = prestations.flat();
  const cleaning = HOUSE_CLEANINGS.find(({ reference }) => references.includes(reference));
  // Options can't be booked alone: without a house cleaning among the references, `offered` holds
  // only an empty string and the duration test below gives false.
  const offered: string[] = [cleaning?.reference ?? '', ...(cleaning?.options ?? [])];
  return (
    references.every((reference) => offered.includes(reference)) &&
    (cleaning?.durations.includes(Number(duration)) ?? false)
  );
};

/** The reasons to refuse a request. `before` is the present booking if the request changes one. */
const getErrors = (details: BookingDetails, state: Memory, before?: BookingDetails): Text[] => {
  const { universe, country_code, prestations, zip_code, total_price } = details;
  const references = prestations.flat();
  const closed = state.settings.customer.potentials_creation?.disabled_universes;
  // Every test runs, so the customer sees all problems at once. A test that passes leaves false or
  // undefined, which the filter removes. The price test is a negated comparison so that NaN is
  // refused along with negative amounts.
  const errors = [
    (!findOffer(country_code, universe) || (!before && closed?.includes(universe))) &&
      text('Ce service n’est pas proposé en ce moment', 'This service is not available at the moment'),
    (references.length === 0 ||
      references.some((reference) => !findService(details, reference)) ||
      !isCleaningOffered(details)) &&
      text('Choisissez une prestation', 'Choose a service'),
    !servedZone(country_code, zip_code ?? '') &&
      text('Aucun pro ne se déplace à cette adresse', 'No pro works at this address'),
    !(total_price >= 0) && text('Le prix n’est pas valide', 'The price is not valid'),
    getAppointmentError(details, before),
  ];
  return errors.filter((error) => error !== undefined && error !== false);
};

export const checkRequest = (details: BookingDetails, state: Memory, before?: BookingDetails) => {
  const errors = getErrors(details, state, before);
  if (errors.length > 0) throw new HttpError(422, { errors });
};
