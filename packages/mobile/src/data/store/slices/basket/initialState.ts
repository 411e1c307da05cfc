import type { BasketState } from '@tolvik/common/bookings/basketState';

export const initialState: BasketState = {
  universe: 'haircut',
  zone: null,
  address: {},
  customer: {},
  isBookingForSelf: true,

  basketContent: [],
  cleaningPrestation: undefined,
  cleaningPrestationOptions: undefined,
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
  prosSelection: undefined,
  proGender: null,

  promotion: {
    success: false,
    code: '',
    message: '',
    amount: 0,
    relative: false,
    calculation_type: 'fixed',
  },
  giftCard: {},
  minPriceSurchargeAccepted: false,
  isMembershipRequested: undefined,
  isInstantTaxCreditSelected: undefined,
  paymentInfos: {
    stripePaymentMethodId: undefined,
    stripePaymentIntentId: undefined,
    preauthorizationSkipped: undefined,
  },

  hasPets: undefined,
  comments: '',
  freeParking: undefined,

  childrenParams: { childrenCount: undefined, youngestChildAge: undefined },
  childcareAllowanceParams: { maritalStatus: undefined, incomeLevel: undefined },
  activities: [],
  schedules: [],
  availabilities: undefined,
  includeHolidays: false,

  mode: 'creation',
  bookingToModify: { isLoading: false, isLoaded: false, errors: [], current: {}, universeAtDate: undefined },
  updateAllOccurrences: true,

  potentialValidation: {
    onGoing: false,
    errors: undefined,
    success: false,
    skipPreauthorization: null,
    stripeClientSecret: null,
    warnings: [],
  },
  potentialCreation: {
    onGoing: false,
    errors: {},
    result: null,
    requiresAction: false,
    paymentIntentClientSecret: undefined,
  },
  potentialUpdate: { onGoing: false, errors: undefined, result: null },
  orderChangeRequest: { onGoing: false, errors: undefined, result: null },
  newPro: { isUpdating: false, isUpdated: false, errors: [], current: {} },
};
