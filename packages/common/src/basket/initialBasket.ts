import { UNIVERSES } from '../catalogue/references';
import type { BasketState } from './basketState';

/** The state of a new basket. */
export const INITIAL_BASKET: BasketState = {
  universe: UNIVERSES.HAIRCUT,
  zone: null,
  address: {},
  customer: {},
  isBookingForSelf: true,

  basketContent: [],
  duration: null,
  weekly_recurrence: null,

  appointment: { primary: null, secondary: [] },
  appointmentDate: null,
  appointmentNear: null,
  closedTimeSlots: {
    isLoading: false,
    isLoaded: false,
    errors: [],
    all: [],
    minAppointment: null,
    minAppointmentDelay: null,
    fetchedAt: null,
  },

  proChoices: [],
  proGender: null,

  promotion: {
    success: false,
    code: '',
    message: '',
    amount: 0,
    relative: false,
    calculation_type: 'fixed',
  },
  minPriceSurchargeAccepted: false,
  paymentInfos: {},

  comments: '',

  childrenParams: {},
  childcareAllowanceParams: {},
  activities: [],
  schedules: [],
  includeHolidays: false,

  mode: 'creation',
  bookingToModify: { isLoading: false, isLoaded: false, errors: [], current: null },
  updateAllOccurrences: true,

  potentialValidation: {
    onGoing: false,
    success: false,
    skipPreauthorization: null,
    warnings: [],
  },
  potentialCreation: { result: null, requiresAction: false, shouldValidateAgain: false },
};
