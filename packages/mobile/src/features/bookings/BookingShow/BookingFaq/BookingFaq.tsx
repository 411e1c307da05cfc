/*
 * Shows the frequent questions of a booking in a titled section. Some stages and an order that is
 * still loading have no questions; then nothing is rendered, so no lone title or padding is left
 * behind.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Faq } from '@/ui/cards/Faq';
import { getBookingFaqQuestions } from './getBookingFaqQuestions';

const t = translate('screens.booking_infos.faq');

const styles = StyleSheet.create({ section: { paddingVertical: 20 } });

/** Frequent questions for the current stage of the booking. */
export const BookingFaq = ({ booking }: { booking: Booking }) => {
  const questions = getBookingFaqQuestions(booking);
  return questions.length > 0 ? (
    <Faq title={t('.title')} questions={questions} style={styles.section} />
  ) : null;
};
