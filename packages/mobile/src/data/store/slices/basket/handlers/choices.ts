import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { updateAppointment } from '@tolvik/common/basket/updateAppointment';
import { switchChoices } from '@tolvik/common/pros/choices';
import type { Action } from '../../../conventions/actions';
import type { Handlers } from '../../../conventions/exporter';
import type * as actions from '../actions';
import * as types from '../actionTypes';

type ActionOf<Creator extends (...args: never[]) => Action> = {
  payload: NonNullable<ReturnType<Creator>['payload']>;
};

/** The customer's choices for a booking. */
export const choices: Handlers<BasketState> = {
  [types.SET_ATTRIBUTE]: (state, { payload }: { payload: Partial<BasketState> }) => ({
    ...state,
    ...payload,
  }),
  [types.RESET]: (state, { payload }: ActionOf<typeof actions.reset>) => ({
    ...INITIAL_BASKET,
    universe: payload.newUniverse || state.universe,
  }),
  [types.RESET_APPOINTMENTS]: (state) => ({
    ...state,
    appointment: INITIAL_BASKET.appointment,
    appointmentDate: null,
  }),
  [types.RESET_APPOINTMENTS_CHILDCARE]: (state) => ({
    ...state,
    appointment: INITIAL_BASKET.appointment,
    duration: null,
    schedules: [],
    includeHolidays: false,
  }),
  [types.RESET_PROMOTION]: (state) => ({ ...state, promotion: INITIAL_BASKET.promotion }),
  [types.UPDATE_APPOINTMENT]: (state, { payload }: ActionOf<typeof actions.updateAppointment>) => {
    const { newAppointment, hasNearPro, hasNearProToday } = payload;
    const { appointment, fieldsToUpdate } = updateAppointment(
      state.appointment,
      newAppointment,
      hasNearPro,
      hasNearProToday,
    );
    return { ...state, appointment, ...fieldsToUpdate };
  },
  [types.ACCEPT_MIN_PRICE_SURCHARGE]: (state) => ({ ...state, minPriceSurchargeAccepted: true }),
  [types.SWITCH_PRO_CHOICES]: (state, { payload }: ActionOf<typeof actions.switchProChoices>) => ({
    ...state,
    proChoices: switchChoices(state.proChoices, payload.toRemove, payload.toAdd),
  }),
};
