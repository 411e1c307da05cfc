/*
 * Holds the building blocks of the panels below a cancel reason: buttons, a comment field, a
 * picker for sub-reasons, and a panel that combines a comment with the button to cancel. They keep
 * no state of their own. What the customer enters goes to choices, a press goes to actions, and
 * the flags in actions come back to show progress and to block the other buttons.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Form } from '@/ui/inputs/Form';
import { Textarea } from '@/ui/inputs/Input';
import { Select } from '@/ui/inputs/Select';
import { Text } from '@/ui/typography/Text';
import type { CancelReason } from './cancelReasons';
import type { CancelActions } from './useCancelActions';
import type { CancelChoices } from './useCancelChoices';

const t = translate('modals.booking_cancel');

/**
 * Four characters leave the button disabled and five enable it. Spaces count, as the text is not
 * trimmed before the comparison.
 */
const CANCEL_DETAILS_MIN_LENGTH = 5;

const styles = StyleSheet.create({ centered: { alignItems: 'center', gap: 5 } });

/** The props of all panels below the chosen reason. */
export type PanelProps = {
  booking: Booking;
  /**
   * Its value decides whether a comment is required, and its subReasons fill the picker.
   */
  currentCancelReason: CancelReason;
  /**
   * Shared by the panels, which is why a comment or sub-reason can outlive the panel where it was
   * entered.
   */
  choices: CancelChoices;
  actions: CancelActions;
};

/**
 * The size is left out because the button sets it itself. While an action runs, the button that
 * shows isLoading is not disabled by isBusy, and the others are. For example, during a
 * cancellation a button to keep the booking is disabled, while the one that cancels shows its
 * progress.
 */
type CancelButtonProps = Omit<ButtonProps, 'size'> & { actions: CancelActions; textBelowButton?: string };

/** The main button of a panel. It cancels the booking or offers an alternative. */
export const CancelButton = ({ actions, textBelowButton, ...button }: CancelButtonProps) => (
  <View style={styles.centered}>
    <Button {...button} size="lg" isDisabled={button.isDisabled || (actions.isBusy && !button.isLoading)} />
    {textBelowButton ? <Text.SM centered>{textBelowButton}</Text.SM> : null}
  </View>
);

/** Cancels the booking, below the alternatives. */
export const CancelLink = ({ actions }: { actions: CancelActions }) => (
  <View style={styles.centered}>
    <TextButton
      isLoading={actions.isCancelling}
      isDisabled={actions.isBusy && !actions.isCancelling}
      onPress={actions.submitCancel}
    >
      {t(actions.isCancelling ? '.cancel_loading' : '.cancel_anyway_link')}
    </TextButton>
  </View>
);

/** The text is kept when the customer chooses another reason. */
export const CancelComment = ({ choices }: { choices: CancelChoices }) => (
  <Form initial={choices.form} onChange={choices.changeForm}>
    <Textarea
      name="comments"
      placeholder={t('.placeholder_tell_us_more')}
      message={t('inputs.placeholders.no_medical_information')}
    />
  </Form>
);

/**
 * The chosen value is stored in choices and not here, so a panel can read it to decide what to
 * show below the picker.
 */
export const SubReasonPicker = ({ currentCancelReason, choices }: PanelProps) => (
  <Select
    options={currentCancelReason.subReasons}
    value={choices.secondaryCancelReasonValue}
    onChange={choices.setSecondaryCancelReasonValue}
    placeholder={t('.second_dropdown_placeholder')}
    hasMargin={false}
  />
);

/** The comment is optional if the customer wants another pro. */
const isCancelDisabled = (reason: string, comments: string) =>
  reason !== 'wants_other_pro' && comments.length < CANCEL_DETAILS_MIN_LENGTH;

/** Asks for a comment, and then cancels the booking. */
export const CommentPanel = ({ currentCancelReason, choices, actions }: PanelProps) => (
  <>
    <CancelComment choices={choices} />
    <CancelButton
      actions={actions}
      isDisabled={isCancelDisabled(currentCancelReason.value, choices.form.comments)}
      isLoading={actions.isCancelling}
      onPress={actions.submitCancel}
    >
      {t('.cancel_button')}
    </CancelButton>
  </>
);
