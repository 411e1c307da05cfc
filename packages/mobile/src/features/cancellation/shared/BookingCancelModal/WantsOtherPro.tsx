import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { formatRating } from '@tolvik/common/format/quantities';
import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { CancelButton, CancelComment, CancelLink, type PanelProps, SubReasonPicker } from './panelControls';

const t = translate('modals.booking_cancel');

const GOOD_RATING = 4;
const BEST_RATING = 5;

/** If there are sub-reasons, the customer must choose one before the alternative appears. */
export const WantsOtherPro = (props: PanelProps) => {
  const { secondaryCancelReasonValue: subReason } = props.choices;
  if (props.currentCancelReason.subReasons.length === 0) return <SecondaryWantsOtherPro {...props} />;
  return (
    <>
      <SubReasonPicker {...props} />
      {subReason === 'wants_other_pro' ? <SecondaryWantsOtherPro {...props} /> : null}
      {subReason === 'pro_gender' ? <SecondaryProGender {...props} /> : null}
    </>
  );
};

/** Offers another pro for the same booking. */
const SecondaryWantsOtherPro = ({ booking, choices, actions }: PanelProps) => (
  <>
    <CancelComment choices={choices} />
    {/* The text promises another cleaner: for a haircut or a massage, the button says enough. */}
    {isCleaningReference(booking.universe) ? (
      <Text>{t('.cancel_reasons.wants_other_pro.texts.other')}</Text>
    ) : null}
    <CancelButton
      actions={actions}
      isLoading={actions.isFindingNewPro}
      onPress={actions.submitChangePro}
      textBelowButton={t('.find_better_profile_text')}
    >
      {t('.change_pro_button')}
    </CancelButton>
    <CancelLink actions={actions} />
  </>
);

/** Recommends the male pro, and offers to look for a woman instead. */
const SecondaryProGender = ({ booking, actions }: PanelProps) => {
  const proName = getProName(booking);
  const rating = (isOrder(booking) && booking.pro?.average_rating) || 0;
  const praise = rating >= GOOD_RATING ? 'good_rating' : 'bad_rating';
  return (
    <>
      <Text>
        {t(`.cancel_reasons.wants_other_pro.texts.more_confortable_with_female_and_pro_${praise}`, {
          proName,
          averageRating: formatRating(rating, BEST_RATING),
        })}
      </Text>
      <CancelButton actions={actions} onPress={actions.keepBooking}>
        {t('.keep_booking_pro_button', { proName })}
      </CancelButton>
      <CancelButton
        actions={actions}
        variant="secondary"
        isLoading={actions.isFindingNewPro}
        onPress={actions.submitUpdatePotentialProGender}
        textBelowButton={t('.find_better_profile_text')}
      >
        {t('.keep_booking_female_button')}
      </CancelButton>
      <CancelLink actions={actions} />
    </>
  );
};
