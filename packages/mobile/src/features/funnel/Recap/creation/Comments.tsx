/*
 * Renders the text field for the customer's comments, which starts from the notes ref and writes
 * each change back to it.
 */
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import type { RefObject } from 'react';
import { useIsPaying } from '@/features/basket/shared/payment/usePaymentMutation';
import { Textarea } from '@/ui/inputs/Input';
import type { Notes } from './useNotes';

const t = translate('screens.recap.comments');

type CommentsProps = { universe: UniverseReference; notes: RefObject<Notes> };

export const Comments = ({ universe, notes }: CommentsProps) => (
  <Textarea
    name="comments"
    placeholder={t(`.placeholder.${universe}`)}
    message={t('inputs.placeholders.no_medical_information')}
    defaultValue={notes.current.comments}
    onChangeText={(comments) => {
      // Changing the ref causes no render. The field is uncontrolled: `defaultValue` only fills it
      // at first, and it then holds its own text.
      notes.current.comments = comments;
    }}
    editable={!useIsPaying()}
    hasMargin={false}
  />
);
