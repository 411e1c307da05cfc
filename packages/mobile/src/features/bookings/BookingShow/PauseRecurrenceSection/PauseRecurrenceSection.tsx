import { isPausable } from '@tolvik/common/bookings/pausable';
import type { Booking } from '@tolvik/common/bookings/types';
import { View } from 'react-native';
import { useFeature } from '@/data/queries/features';
import { PauseRecurrence } from './PauseRecurrence';
import { POTENTIAL_PAUSES_LOADED_TEST_ID } from './testIds';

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
