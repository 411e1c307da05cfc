import { translate } from '@tolvik/common/texts/translate';
import { CancelButton } from './CancelButton';
import { CancelComment } from './CancelComment';
import type { PanelProps } from './panelProps';

const t = translate('modals.booking_cancel');

const CANCEL_DETAILS_MIN_LENGTH = 5;

/** A comment is required, unless the customer wants another pro. */
export const isCancelDisabled = (reason: string, comments: string) =>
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
