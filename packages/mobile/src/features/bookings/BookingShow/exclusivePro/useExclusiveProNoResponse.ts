import type { Booking } from '@tolvik/common/bookings/types';
import { NOOP } from '@/data/config/noop';
import type { BookingNotification } from '@/navigation/params';

type ExclusiveProOptions = { booking?: Booking; notification?: BookingNotification };

/** What a customer can do about the only pro they asked for, who stays silent. */
export const useExclusiveProNoResponse = ({ notification }: ExclusiveProOptions) => ({
  hasProposalExclusiveProNoResponseNotification: notification === 'proposal_exclusive_pro_no_response',
  isExclusiveProNoResponseModalVisible: false,
  closeExclusiveProNoResponseModal: NOOP,
  switchToPreferredPros: NOOP,
  switchToPreferredProsError: null as Error | null,
});
