import { now } from '../clock.ts';
import { Refusal } from '../http/answer.ts';
import { type Text, text } from '../http/text.ts';
import type { Memory } from '../memory.ts';
import { someoneIsFree } from '../pros.ts';
import { findOffer } from '../records/catalogue/catalogue.ts';
import { HOUSE_CLEANINGS } from '../records/catalogue/cleaning.ts';
import { minimumAppointment } from '../records/catalogue/toUniverse.ts';
import { servedZone } from '../records/zones.ts';
import type { Wishes } from './records.ts';
import { findService } from './services.ts';
import { isRecurringChildcare } from './stages.ts';

const TIME = /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/;

/** Regular childcare is asked for by the week; its first day is agreed on later. */
const faultOfAppointment = (wishes: Wishes, before?: Wishes): Text | undefined => {
  const { universe, country_code, appointment, pro_gender } = wishes;
  if (isRecurringChildcare(wishes) || (before && before.appointment === appointment)) return;
  const offer = findOffer(country_code, universe);
  if (!offer || !TIME.test(appointment ?? '')) {
    return text('Choisissez un rendez-vous', 'Choose an appointment');
  }
  const time = String(appointment);
  if (time < minimumAppointment(offer, now(country_code))) {
    return text('Ce rendez-vous est trop proche', 'This appointment is too soon');
  }
  if (!someoneIsFree({ country: country_code, universe, gender: pro_gender }, time)) {
    return text('Aucun pro n’est disponible à cette heure', 'No pro is available at that time');
  }
};

/** Each cleaning has lengths and options of its own. */
const isCleaningOffered = ({ universe, prestations, duration }: Wishes) => {
  if (universe !== 'cleaning') return true;
  const references = prestations.flat();
  const cleaning = HOUSE_CLEANINGS.find(({ reference }) => references.includes(reference));
  const offered: string[] = [cleaning?.reference ?? '', ...(cleaning?.options ?? [])];
  return (
    references.every((reference) => offered.includes(reference)) &&
    (cleaning?.durations.includes(Number(duration)) ?? false)
  );
};

/** What stops the marketplace from taking a request. */
const faultsOf = (wishes: Wishes, state: Memory, before?: Wishes): Text[] => {
  const { universe, country_code, prestations, zip_code, total_price } = wishes;
  const references = prestations.flat();
  const closed = state.settings.customer.potentials_creation?.disabled_universes;
  const faults = [
    (!findOffer(country_code, universe) || (!before && closed?.includes(universe))) &&
      text('Ce service n’est pas proposé en ce moment', 'This service is not available at the moment'),
    (references.length === 0 ||
      references.some((reference) => !findService(wishes, reference)) ||
      !isCleaningOffered(wishes)) &&
      text('Choisissez une prestation', 'Choose a service'),
    !servedZone(country_code, zip_code ?? '') &&
      text('Aucun pro ne se déplace à cette adresse', 'No pro works at this address'),
    !(total_price >= 0) && text('Le prix n’est pas valide', 'The price is not valid'),
    faultOfAppointment(wishes, before),
  ];
  return faults.filter((fault) => fault !== undefined && fault !== false);
};

export const checkRequest = (wishes: Wishes, state: Memory, before?: Wishes) => {
  const faults = faultsOf(wishes, state, before);
  if (faults.length > 0) throw new Refusal(422, { errors: faults });
};
