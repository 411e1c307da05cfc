import type { PausableOrder } from '@tolvik/common/bookings/pausable';
import { translate } from '@tolvik/common/texts/translate';
import { View } from 'react-native';
import { useGetPotentialPauses } from '@/data/queries/pauses';
import { BookingSection } from '@/features/cancellation/shared/BookingSection';
import { Alert } from '@/ui/alerts/Alert';
import { Loader } from '@/ui/layout/Loader';
import { PauseRecurrenceButton } from './PauseRecurrenceButton';
import { POTENTIAL_PAUSES_LOADED_TEST_ID } from './testIds';

const t = translate('screens.booking_infos.pause_recurrence');

export function PauseRecurrence({ booking }: { booking: PausableOrder }) {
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
