import { isPausable, type PausableOrder } from '@tolvik/common/bookings/pausable';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { View } from 'react-native';
import { useFeature } from '@/data/queries/features';
import { useGetPotentialPauses } from '@/data/queries/pauses';
import { BookingSection } from '@/features/cancellation/shared/BookingSection';
import { Alert } from '@/ui/alerts/Alert';
import { Loader } from '@/ui/layout/Loader';
import { PauseRecurrenceButton } from './PauseRecurrenceButton';

const t = translate('screens.booking_infos.pause_recurrence');

const POTENTIAL_PAUSES_LOADED_TEST_ID = 'booking-infos-potential-pauses-loaded';

function PauseRecurrence({ booking }: { booking: PausableOrder }) {
  const { data: pauses, error } = useGetPotentialPauses({ publicId: booking.potential_public_id });
  return (
    <BookingSection title={t('.title')}>
      {pauses || error ? (
        <View testID={POTENTIAL_PAUSES_LOADED_TEST_ID}>
          {error ? (
            <Alert type="error" content={error} />
          ) : (
            <PauseRecurrenceButton booking={booking} currentPause={pauses?.[0]} />
          )}
        </View>
      ) : (
        <Loader />
      )}
    </BookingSection>
  );
}

type PauseRecurrenceSectionProps = { booking: Booking };

/** Lets the customer pause a regular cleaning. */
export function PauseRecurrenceSection({ booking }: PauseRecurrenceSectionProps) {
  const isOffered = useFeature('app_pause_recurrence');
  return isOffered && isPausable(booking) ? (
    <PauseRecurrence booking={booking} />
  ) : (
    <View testID={POTENTIAL_PAUSES_LOADED_TEST_ID} />
  );
}
