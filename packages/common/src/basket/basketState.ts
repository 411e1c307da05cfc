import type { PostalAddress } from '../address';
import type { AppointmentSelection, Booking, PotentialRecord } from '../bookings/types';
import type { UniverseReference } from '../catalogue/references';
import type { BasketContent, CleaningPrestation, PrestationOption, Universe } from '../catalogue/types';
import type {
  BasketActivity,
  ChildcareSchedule,
  ChildrenCount,
  MaritalStatus,
  YoungestChildAge,
} from '../childcare/types';
import type { DateTime } from '../dates/localDateTime';
import type { ErrorTexts } from '../ErrorTexts';
import type { GiftCard, Promotion } from '../pricing/types';
import type { ProChoice, ProGender } from '../pros/types';
import type { Salutation } from '../texts/translate';
import type { BasketMode } from './basketModes';

/** The person who receives the service: the customer, or someone they book for. */
export type BasketCustomer = {
  salutation?: Salutation;
  first_name: string;
  last_name: string;
  phone?: string;
};

export type ClosedTimeSlots = {
  isLoading: boolean;
  isLoaded: boolean;
  errors: ErrorTexts;
  /** Start times that can't be booked. */
  all: DateTime[];
  minAppointment: DateTime | null;
  /** Sent back to the server unchanged. */
  minAppointmentDelay: number | null;
  fetchedAt: DateTime | null;
};

export type PaymentInfos = {
  stripePaymentMethodId?: string;
  stripePaymentIntentId?: string;
  preauthorizationSkipped?: boolean;
  /** Identifies the only purchase that the payment intent can pay for. */
  purchaseKey?: string;
};

type ChildrenParams = { childrenCount?: ChildrenCount; youngestChildAge?: YoungestChildAge };

/** `incomeLevel` is the `type` of an `AllowanceLevel`. */
export type ChildcareAllowanceParams = { maritalStatus?: MaritalStatus; incomeLevel?: string };

type BookingToModify = {
  isLoading: boolean;
  isLoaded: boolean;
  errors: ErrorTexts;
  current: Booking | null;
  /** The catalogue at the time of the booking, whose prices still apply. */
  universeAtDate?: Universe;
};

export type PotentialWarning = { code: string; title: string; description: string };

type PotentialValidation = {
  onGoing: boolean;
  errors?: ErrorTexts;
  success: boolean;
  skipPreauthorization: boolean | null;
  warnings: PotentialWarning[];
};

type PotentialCreation = {
  result: PotentialRecord | null;
  /** The bank asks the customer to authenticate the payment. */
  requiresAction: boolean;
  /** The last response was lost. If it was about a new booking, that booking may exist: validate again before a retry. */
  shouldValidateAgain: boolean;
};

/**
 * The booking that the customer is creating or modifying.
 * Null fields are sent to the server as null, undefined fields are not sent.
 */
export type BasketState = {
  universe: UniverseReference;
  zone: number | null;
  /** Empty until the customer has chosen an address: check `zip_code`. */
  address: PostalAddress;
  /** Empty until the customer has chosen who the booking is for. */
  customer: Partial<BasketCustomer>;
  isBookingForSelf: boolean;

  basketContent: BasketContent;
  cleaningPrestation?: CleaningPrestation;
  cleaningPrestationOptions?: PrestationOption[];
  /** In minutes. Only for cleaning and occasional childcare, where the customer chooses the duration. */
  duration: number | null;
  weekly_recurrence: number | null;

  appointment: AppointmentSelection;
  /** The day whose time slots are shown. */
  appointmentDate: DateTime | null;
  appointmentNear: boolean | null;
  closedTimeSlots: ClosedTimeSlots;

  proChoices: ProChoice[];
  /** The previous pros that were offered to the customer. */
  prosSelection?: { public_id: string; source: 'previous_pro' }[];
  proGender: ProGender | null;

  promotion: Promotion;
  /** Whether the latest check of a promo code belongs to this basket. If not, its result is ignored. */
  hasPromotionCheck?: boolean;
  giftCard?: GiftCard;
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
  /** When the family is available, as free text. */
  availabilities?: string;
  includeHolidays: boolean;

  mode: BasketMode;
  bookingToModify: BookingToModify;
  updateAllOccurrences: boolean;

  potentialValidation: PotentialValidation;
  potentialCreation: PotentialCreation;
};
