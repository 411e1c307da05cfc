/*
 * Connects a comment field to the form in choices. The field starts with the stored text and
 * reports changes back, so unmounting it with its panel loses nothing.
 */
import { translate } from '@tolvik/common/texts/translate';
import { Form } from '@/ui/inputs/Form';
import { Textarea } from '@/ui/inputs/Textarea';
import type { PanelProps } from './panelProps';

const t = translate('modals.booking_cancel');

/** The text is kept when the customer chooses another reason. */
export const CancelComment = ({ choices }: Pick<PanelProps, 'choices'>) => (
  <Form initial={choices.form} onChange={choices.changeForm}>
    <Textarea
      name="comments"
      placeholder={t('.placeholder_tell_us_more')}
      message={t('inputs.placeholders.no_medical_information')}
    />
  </Form>
);
