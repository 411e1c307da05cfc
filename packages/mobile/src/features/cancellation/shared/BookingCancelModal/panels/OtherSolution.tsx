import { CommentPanel } from './CommentPanel';
import type { PanelProps } from './panelProps';
import { SubReasonPicker } from './SubReasonPicker';

/** Asks which solution it is before anything is cancelled. */
export const OtherSolution = (props: PanelProps) => (
  <>
    <SubReasonPicker {...props} />
    {props.choices.secondaryCancelReasonValue ? <CommentPanel {...props} /> : null}
  </>
);
