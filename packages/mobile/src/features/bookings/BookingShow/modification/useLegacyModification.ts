import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { NOOP } from '@/data/config/noop';
import type { User } from '@/data/session/user';
import type { BasketActions } from './useBasketActions';

export type LegacyModificationOptions = Omit<BasketActions, 'initializeModification'> & {
  booking?: Booking;
  universe?: Universe;
  user?: User;
  closeCancelModal: () => void;
};

/** Changes the services or the date of a wellness booking. */
export const useLegacyModification = (_: LegacyModificationOptions) => ({
  legacyModifyPrestations: NOOP,
  legacyModifyAppointment: NOOP,
});
