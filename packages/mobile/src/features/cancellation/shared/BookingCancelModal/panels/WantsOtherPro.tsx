/*
 * Leads from the wish for another pro to the matching alternative, if necessary through a choice
 * of sub-reason.
 */
import type { PanelProps } from './panelProps';
import { SecondaryProGender } from './SecondaryProGender';
import { SecondaryWantsOtherPro } from './SecondaryWantsOtherPro';
import { SubReasonPicker } from './SubReasonPicker';

/** If there are sub-reasons, the customer must choose one before the alternative appears. */
export const WantsOtherPro = (props: PanelProps) => {
  // As long as this matches neither of the two values below, the picker stands alone.
  const { secondaryCancelReasonValue } = props.choices;
  // Without sub-reasons the picker would have no options, and the customer could never get
  // further.
  if (props.currentCancelReason.subReasons.length === 0) return <SecondaryWantsOtherPro {...props} />;
  return (
    <>
      <SubReasonPicker {...props} />
      {secondaryCancelReasonValue === 'wants_other_pro' ? <SecondaryWantsOtherPro {...props} /> : null}
      {secondaryCancelReasonValue === 'pro_gender' ? <SecondaryProGender {...props} /> : null}
    </>
  );
};
