import type { PostalAddress } from '../address';
import type { AppointmentSelection, Booking, OrderRecord, PotentialRecord } from '../bookings/types';
import type { BasketContent, CleaningPrestation, PrestationOption, Universe } from '../catalogue/types';
import type { BasketActivity, ChildcareSchedule, MaritalStatus, YoungestChildAge } from '../childcare/types';
import type { DateTime } from '../dates/localDateTime';
import type { GiftCard, Promotion } from '../pricing/types';
import type { ProChoice, ProGender } from '../pros/types';
import type { Salutation } from '../texts/translate';
import type { BasketMode } from './basketModes';

/** What a record holds before anything was put into it. */
export type Empty<Content> = { [Key in keyof Content]?: undefined };

/** Texts, or texts by the field that they are about, as the server sent them. */
export type RequestErrors = string[] | { [field: string]: unknown };

/** The person served: the customer, as far as we know them, or someone they book for. */
export type BasketCustomer = {
  salutation?: Salutation;
  first_name: string;
  last_name: string;
  phone?: string;
};

export type ClosedTimeSlots = {
  isLoading: boolean;
  isLoaded: boolean;
  errors: RequestErrors;
  /** Start times that can't be booked. */
  all: DateTime[];
  minAppointment: DateTime | null;
  /** Sent back as it came. */
  minAppointmentDelay: number | null;
  fetchedAt: DateTime | null;
};

export type PaymentInfos = {
  stripePaymentMethodId?: string;
  stripePaymentIntentId?: string;
  preauthorizationSkipped?: boolean;
  /** What the payment intent was confirmed for, from `getPurchaseKey`. It can pay for nothing else. */
  purchaseKey?: string;
};

export type ChildrenParams = { childrenCount?: number; youngestChildAge?: YoungestChildAge };

/** `incomeLevel` is the type of one of the income brackets of the universe. */
export type ChildcareAllowanceParams = { maritalStatus?: MaritalStatus; incomeLevel?: string };

export type BookingToModify = {
  isLoading: boolean;
  isLoaded: boolean;
  errors: RequestErrors;
  current: Booking | Empty<Booking>;
  /** The catalogue as it was when the booking was made: its prices still hold. */
  universeAtDate?: Universe;
};

export type PotentialWarning = { code: string; title: string; description: string };

export type PotentialValidation = {
  onGoing: boolean;
  errors?: RequestErrors;
  success: boolean;
  skipPreauthorization: boolean | null;
  stripeClientSecret: string | null;
  warnings: PotentialWarning[];
};

export type PotentialCreation = {
  onGoing: boolean;
  errors: { potential?: string[]; payment?: string; [field: string]: unknown };
  result: PotentialRecord | null;
  /** The bank wants to hear from the customer before it pays. */
  requiresAction?: boolean;
  paymentIntentClientSecret?: string;
  /** The booking may have been made all the same: the request is checked again before it is sent again. */
  isAnswerLost: boolean;
};

export type ModificationRequest<Result extends Booking> = {
  onGoing: boolean;
  errors?: RequestErrors;
  result: Result | null;
};

export type NewPro = {
  isUpdating: boolean;
  isUpdated: boolean;
  errors: RequestErrors;
  current: PotentialRecord | Empty<PotentialRecord>;
};

/**
 * The request that the customer is putting together, or the booking that they are changing.
 * Null is sent to the server as null; what is absent is not sent.
 */
export type BasketState = {
  universe: Universe['reference'];
  zone: number | null;
  /** Chosen once it has a zip code. */
  address: PostalAddress;
  customer: BasketCustomer | Empty<BasketCustomer>;
  isBookingForSelf: boolean;

  basketContent: BasketContent;
  cleaningPrestation?: CleaningPrestation;
  cleaningPrestationOptions?: PrestationOption[];
  /** Minutes, where the customer chooses them: cleaning and occasional childcare. */
  duration: number | null;
  weekly_recurrence: number | null;

  appointment: AppointmentSelection;
  /** The day whose hours are on screen. */
  appointmentDate: DateTime | null;
  appointmentNear: boolean | null;
  closedTimeSlots: ClosedTimeSlots;

  proChoices: ProChoice[];
  /** The earlier pros that the customer could choose from. */
  prosSelection?: { public_id: string; source: 'previous_pro' }[];
  proGender: ProGender | null;

  promotion: Promotion;
  /** Whether the latest check of a code was made for this basket. */
  isPromotionCheckAwaited?: boolean;
  giftCard: GiftCard | Empty<GiftCard>;
  minPriceSurchargeAccepted: boolean;
  isMembershipRequested?: boolean;
  isInstantTaxCreditSelected?: boolean;
  paymentInfos: PaymentInfos;

  hasPets?: boolean | null;
  comments: string;
  freeParking?: boolean;

  childrenParams: ChildrenParams;
  childcareAllowanceParams: ChildcareAllowanceParams;
  activities: BasketActivity[];
  schedules: ChildcareSchedule[];
  /** When the family is free, in the customer's own words. */
  availabilities?: string;
  includeHolidays: boolean;

  mode: BasketMode;
  bookingToModify: BookingToModify;
  updateAllOccurrences: boolean;

  potentialValidation: PotentialValidation;
  potentialCreation: PotentialCreation;
  potentialUpdate: ModificationRequest<PotentialRecord>;
  orderChangeRequest: ModificationRequest<OrderRecord>;
  newPro: NewPro;
};
