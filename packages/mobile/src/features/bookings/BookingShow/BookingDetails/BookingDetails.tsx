/*
 * Lays out the main part of a booking: the list of upcoming sessions or else the basket, followed
 * by the modification button and a separator. `hasUpcomingSessions` is also a type guard, so in
 * its branch the booking counts as an `OrderRecord`, which the list requires.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import type { Universe } from '@tolvik/common/catalogue/types';
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/ui/cards/Separator';
import { ModificationButton, type ModificationButtonProps } from '../modification/ModificationButton';
import { BasketView } from './BasketView';
import { getDisplayMode, hasUpcomingSessions } from './bookingDisplay';
import { RecurrenceUpcomingSessions } from './RecurrenceUpcomingSessions/RecurrenceUpcomingSessions';

type BookingDetailsProps = ModificationButtonProps & {
  booking: Booking;
  /** The catalogue as it was when the booking was made. */
  universe: Universe;
  testID?: string;
};

const styles = StyleSheet.create({ details: { gap: 20, paddingTop: 20 } });

/** What is booked, when, where and at what price. */
export const BookingDetails = ({ testID, ...modification }: BookingDetailsProps) => {
  // The props stay together in one object because the button gets all of them except `testID`,
  // including the two that are read here.
  const { booking, universe } = modification;
  return (
    <View style={styles.details} testID={testID}>
      {hasUpcomingSessions(booking) ? (
        <RecurrenceUpcomingSessions booking={booking} />
      ) : (
        <BasketView booking={booking} universe={universe} displayMode={getDisplayMode(booking)} />
      )}
      <ModificationButton {...modification} />
      <Separator thickness={5} />
    </View>
  );
};
