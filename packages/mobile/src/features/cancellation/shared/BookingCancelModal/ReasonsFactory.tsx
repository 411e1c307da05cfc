import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { formatProSearchEnd } from '@tolvik/common/bookings/proSearchEnd';
import { isPossibleToModify } from '@tolvik/common/bookings/status';
import { isChildcareReference } from '@tolvik/common/catalogue/universes';
import { isWanted, transformBackChoices } from '@tolvik/common/pros/choices';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { formatProNames } from '@tolvik/common/pros/proNames';
import { translate } from '@tolvik/common/texts/translate';
import { Text } from '@/ui/typography/Text';
import { CancelButton, CancelLink, CommentPanel, type PanelProps, SubReasonPicker } from './panelControls';
import { WantsOtherPro } from './WantsOtherPro';

const t = translate('modals.booking_cancel');

/** The panel below the chosen reason. By default, it asks for a comment. */
export const ReasonsFactory = (props: PanelProps) => {
  const isChildcare = isChildcareReference(props.booking.universe);
  const reason = props.currentCancelReason.value;
  if (reason === 'unexpected_event') return <UnexpectedEvent {...props} />;
  if (reason === 'other_solution_other') return <OtherSolution {...props} />;
  if (reason === 'confused_about_next_step' && !isChildcare) return <ConfusedAboutNextStep {...props} />;
  if (reason === 'wants_other_pro' && !isChildcare) return <WantsOtherPro {...props} />;
  return <CommentPanel {...props} />;
};

/** Offers another time: the customer chooses it, or asks the pro for it. */
const UnexpectedEvent = ({ booking, actions }: PanelProps) => {
  // The app has no screens to modify a childcare booking.
  if (isPossibleToModify(booking) && !isChildcareReference(booking.universe))
    return (
      <>
        <Text>
          {t(
            isOrder(booking)
              ? '.cancel_reasons.unexpected_event.order.change_possible_text'
              : '.cancel_reasons.unexpected_event.potential.text',
          )}
        </Text>
        <CancelButton
          actions={actions}
          isLoading={actions.isModificationInitializing}
          onPress={actions.modifyAppointment}
        >
          {t('.change_booking_button')}
        </CancelButton>
        <CancelLink actions={actions} />
      </>
    );
  if (isOrder(booking))
    return (
      <>
        <Text>{t('.cancel_reasons.unexpected_event.order.change_not_possible_text')}</Text>
        <CancelButton actions={actions} onPress={actions.contactPro}>
          {t('.contact_pro', { proName: getProName(booking) })}
        </CancelButton>
        <CancelLink actions={actions} />
      </>
    );
  return (
    <CancelButton actions={actions} isLoading={actions.isCancelling} onPress={actions.submitCancel}>
      {t('.cancel_button')}
    </CancelButton>
  );
};

/** Asks which other solution the family has found, before the button to cancel appears. */
const OtherSolution = (props: PanelProps) => (
  <>
    <SubReasonPicker {...props} />
    {props.choices.secondaryCancelReasonValue ? <CommentPanel {...props} /> : null}
  </>
);

/** Says which pros are asked, and until when they can answer. The customer may then keep the booking. */
const ConfusedAboutNextStep = ({ booking, actions }: PanelProps) => {
  const wantedPros = transformBackChoices(booking.pro_choices).filter(isWanted);
  return (
    <>
      <Text>
        {t('.cancel_reasons.confused_about_next_step.text_wanted_pro_choices', {
          count: wantedPros.length,
          proNames: formatProNames(wantedPros.map(({ pro }) => pro)),
          proJob: getFormattedProJobDescription({ universe: booking.universe }),
          noProTime: formatProSearchEnd(booking),
        })}
      </Text>
      <CancelButton actions={actions} onPress={actions.keepBooking}>
        {t('.keep_booking_button')}
      </CancelButton>
      <CancelLink actions={actions} />
    </>
  );
};
