/*
 * Shows the sub-reasons of the chosen reason in a select. The selected value is kept in choices,
 * where the surrounding panel reads it to decide what comes next.
 */
import { translate } from '@tolvik/common/texts/translate';
import { Select } from '@/ui/inputs/Select';
import type { PanelProps } from './panelProps';

const t = translate('modals.booking_cancel');

export const SubReasonPicker = ({
  currentCancelReason,
  choices,
}: Pick<PanelProps, 'currentCancelReason' | 'choices'>) => (
  <Select
    options={currentCancelReason.subReasons}
    value={choices.secondaryCancelReasonValue}
    onChange={choices.setSecondaryCancelReasonValue}
    placeholder={t('.second_dropdown_placeholder')}
    hasMargin={false}
  />
);
