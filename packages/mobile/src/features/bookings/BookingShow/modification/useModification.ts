import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { NOOP } from '@/data/config/noop';
import type { User } from '@/data/session/user';
import type { ModificationStarters } from '../../shared/modificationStarters';
import type { BasketActions } from './useBasketActions';

export type ModificationOptions = Pick<
  BasketActions,
  'resetBasketBeforeModification' | 'initializeModification'
> & {
  isModificationInitialized: boolean;
  booking?: Booking;
  universe?: Universe;
  shouldUpdateAllOccurrencesInBasketState: boolean;
  user?: User;
};

/** Changes a cleaning. */
export const useModification = ({ booking }: ModificationOptions) => ({
  hasNewModificationMode: isCleaningReference(booking?.universe),
  modificationButtonDisabledReason: undefined as string | undefined,
  isModificationButtonVisible: false,
  isModifyCleaningOrdersModalVisible: false,
  closeModifyCleaningOrdersModal: NOOP,
  onCleaningModificationButtonPress: NOOP,
  modifyCleaningBooking: NOOP as ModificationStarters['modifyCleaningBooking'],
});
