import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { cleaningOrder, haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import { formateDateForAPI } from '@tolvik/common/dates/formatDate';
import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { createUniverse } from '@tolvik/common/pricing/universe.fixture';
import type { Action } from '../../conventions/actions';
import * as actions from './actions';
import { reducer } from './reducer';

const haircut = createUniverse('haircut', {
  woman: ['woman_color', 'woman_shampoo', 'woman_cut'].map((reference) => ({ reference, prices: 3000 })),
});
const cleaning = createUniverse('cleaning', {});

/** Jest can't compare date-times, so compare their texts. */
const formatDate = (date?: DateTime | null) => date && formateDateForAPI(date);

const reduce = (...steps: Action[]) => steps.reduce<BasketState>(reducer, INITIAL_BASKET);

it('resets the basket in the same universe, or in another one', () => {
  const changed = reduce(
    actions.reset('cleaning'),
    actions.setBasketAttributeValue('comments', 'Ring twice'),
    actions.initializeAppointmentModification(cleaningOrder, cleaning),
  );
  expect(reducer(changed, actions.reset())).toEqual({ ...INITIAL_BASKET, universe: 'cleaning' });
  expect(reducer(changed, actions.reset('massage'))).toEqual({ ...INITIAL_BASKET, universe: 'massage' });
});

it('replaces a field completely', () => {
  const later = localDateTime('2026-07-08T10:00:00');
  const { appointment } = reduce(
    actions.updateAppointment(localDateTime('2026-07-07T10:00:00'), false, false),
    actions.updateAppointment(later, false, false),
    actions.setBasketAttributeValue('appointment', { primary: later, secondary: [] }),
  );
  expect(appointment.primary).toBe(later);
  expect(appointment.secondary).toEqual([]);
});

it.each([
  [undefined, true],
  [401, true],
  [408, true],
  [422, false],
  [429, true],
  [500, true],
])(
  'after a booking has failed with status %s, keeps its payment for the next attempt: %s',
  (status, isKept) => {
    const paymentInfos = { stripePaymentIntentId: 'pi_1' };
    const response = status && {};
    const basket = reduce(actions.setBasketAttributeValue('paymentInfos', paymentInfos), {
      type: 'BASKET_POTENTIAL_CREATION_ERROR',
      payload: { errors: [], status, response },
    });
    expect(basket.paymentInfos).toEqual(isKept ? paymentInfos : {});
    expect(basket.potentialCreation.shouldValidateAgain).toBe(isKept);

    // Without this flag, the customer could not press "Book" again after a refused validation.
    const validation = [
      { type: 'BASKET_POTENTIAL_VALIDATION_START' },
      { type: 'BASKET_POTENTIAL_VALIDATION_ERROR', payload: { errors: [], status: 422, response: {} } },
    ];
    expect(validation.reduce(reducer, basket).potentialCreation.shouldValidateAgain).toBe(isKept);
  },
);

describe('a modification', () => {
  it('of the prestations keeps the appointment', () => {
    const basket = reduce(actions.initializePrestationsModification(haircutPotential, haircut));
    expect(basket).toMatchObject({
      mode: 'modifyPrestations',
      basketContent: [
        { reference: 'woman', prestations: ['woman_color', 'woman_shampoo'] },
        { reference: 'woman', prestations: ['woman_cut'] },
      ],
      bookingToModify: { isLoaded: true, current: haircutPotential, universeAtDate: haircut },
    });
    expect(formatDate(basket.appointment.primary)).toBe('2026-07-07 10:30:00');
  });

  it('of the appointment clears the appointment', () => {
    expect(reduce(actions.initializeAppointmentModification(haircutPotential, haircut))).toMatchObject({
      mode: 'modifyAppointment',
      appointment: { primary: null, secondary: [] },
      appointmentDate: null,
    });
  });

  it('of one cleaning session does not change the others', () => {
    const payload = { booking: cleaningOrder, universe: cleaning, shouldUpdateAllOccurrences: false };
    const basket = reduce({ type: 'BASKET_MODIFICATION_INITIALIZATION_SUCCESS', payload });
    expect(basket).toMatchObject({
      universe: 'cleaning',
      mode: 'modification',
      updateAllOccurrences: false,
      cleaningPrestation: { reference: 'recurring_house_cleaning' },
    });
    expect(formatDate(basket.appointmentDate)).toBe('2026-07-13 09:00:00');
  });
});
