import { CommentPanel } from './CommentPanel';
import type { PanelProps } from './panelProps';
import { SubReasonPicker } from './SubReasonPicker';

/** Asks which other solution the family has found, before the button to cancel appears. */
export const OtherSolution = (props: PanelProps) => (
  <>
    <SubReasonPicker {...props} />
    {props.choices.secondaryCancelReasonValue ? <CommentPanel {...props} /> : null}
  </>
);
