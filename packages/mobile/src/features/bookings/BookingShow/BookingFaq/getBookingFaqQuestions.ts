import { getProName } from '@tolvik/common/bookings/bookedPro';
import { formatProSearchEnd } from '@tolvik/common/bookings/proSearchEnd';
import { isOrderLoading } from '@tolvik/common/bookings/status';
import type { Booking, BookingStage } from '@tolvik/common/bookings/types';
import { isCleaningReference, isWellnessReference } from '@tolvik/common/catalogue/universes';
import type { TextName } from '@tolvik/common/texts/TextKey';
import { translate } from '@tolvik/common/texts/translate';
import { translateQuestions } from '@/ui/cards/translateQuestions';

const SCOPE = 'screens.booking_infos.faq.questions';
const t = translate(SCOPE);

type BookingKind = { isWellness: boolean; isCleaning: boolean; hasTaxCredit: boolean };
/** The text keys of the questions, with false in place of those that do not apply. */
type Questions = (kind: BookingKind) => (TextName<typeof SCOPE> | false)[];

const whileSearching: Questions = ({ hasTaxCredit }) => [
  'autopilot',
  'no_pro',
  'when_confirmed',
  'when_payment',
  hasTaxCredit && 'itc',
  'communicate_potential',
];

const QUESTIONS: Partial<Record<BookingStage, Questions>> = {
  Received: whileSearching,
  Proposed: whileSearching,
  'No Pros': whileSearching,
  Accepted: ({ hasTaxCredit, isWellness, isCleaning }) => [
    'communicate_order',
    'when_payment',
    hasTaxCredit && 'itc',
    'dissatisfied',
    hasTaxCredit ? 'tip_itc' : 'tip',
    isWellness && 'wellness_changed',
    isCleaning && 'cleaning_changed',
  ],
  Done: ({ hasTaxCredit, isWellness, isCleaning }) => [
    'when_payment',
    'no_show',
    'dissatisfied',
    hasTaxCredit ? 'tip_itc' : 'tip',
    isWellness && 'wellness_changed',
    isCleaning && 'cleaning_changed',
    'where_invoice',
  ],
};

/**
 * Depends on the stage, the universe and the country of the booking, not on the country of the app. After a pro has
 * accepted, most questions name the pro, so there are none until the order has loaded.
 */
export const getBookingFaqQuestions = (booking: Booking) => {
  if (isOrderLoading(booking)) return [];
  const isWellness = isWellnessReference(booking.universe);
  const keys = QUESTIONS[booking.stage]?.({
    isWellness,
    isCleaning: isCleaningReference(booking.universe),
    hasTaxCredit: !isWellness && booking.country_code !== 'GB',
  });
  const names = {
    proName: getProName(booking),
    noProTime: formatProSearchEnd(booking),
  };
  return translateQuestions(
    t,
    (keys ?? []).filter((key) => key !== false),
    names,
  );
};
