import type { Booking } from '@tolvik/common/bookings/types';
import { type ComponentType, memo } from 'react';
import { StyleSheet } from 'react-native';
import { images } from '@/ui/images/images';
import { PictureBackground } from '@/ui/images/PictureBackground';
import { BOTTOM_WRAPPER_BORDER_RADIUS } from '@/ui/layout/BottomWrapper';
import { useScrollToTopWhen } from '@/ui/layout/KeyboardAwareScrollView';
import { AcceptedCard } from './AcceptedCard';
import { CancelledCard, NoProsCard, NotHonoredCard, ProCancellationCard } from './CancelledCards';
import { DefaultCard } from './DefaultCard';
import { DoneCard, type DoneCardProps } from './DoneCard';

const CARDS: Partial<Record<Booking['stage'], ComponentType<DoneCardProps>>> = {
  Accepted: AcceptedCard,
  'Pro Cancellation': ProCancellationCard,
  Cancelled: CancelledCard,
  Done: DoneCard,
  'No Pros': NoProsCard,
  'Not Honored': NotHonoredCard,
};

const styles = StyleSheet.create({
  // Extends behind the round corners of the panel below.
  background: { padding: 20, paddingBottom: 20 + BOTTOM_WRAPPER_BORDER_RADIUS },
});

/** The current stage of the booking, and what the customer can do next. */
export const ProgressCard = memo(function ProgressCard(props: DoneCardProps) {
  const { public_id, stage } = props.booking;
  const StageCard = CARDS[stage] ?? DefaultCard;
  useScrollToTopWhen(public_id);
  return (
    <PictureBackground source={images.gradientBg} style={styles.background}>
      {/* The key resets the card's state, such as a reported problem, when the booking changes. */}
      <StageCard key={public_id} {...props} />
    </PictureBackground>
  );
});
