import { isChildcareReference } from '@tolvik/common/catalogue/universes';
import type { ComponentType } from 'react';
import type { CancelReasonValue } from '../cancelReasons';
import { CommentPanel } from './CommentPanel';
import { ConfusedAboutNextStep } from './ConfusedAboutNextStep';
import { OtherSolution } from './OtherSolution';
import type { PanelProps } from './panelProps';
import { UnexpectedEvent } from './UnexpectedEvent';
import { WantsOtherPro } from './WantsOtherPro';

type Panels = Partial<Record<CancelReasonValue, ComponentType<PanelProps>>>;

/** The reasons with a panel of their own, which offers an alternative or asks for details. */
const ALTERNATIVES: Panels = {
  unexpected_event: UnexpectedEvent,
  confused_about_next_step: ConfusedAboutNextStep,
  wants_other_pro: WantsOtherPro,
  other_solution_other: OtherSolution,
};
const CHILDCARE_ALTERNATIVES: Panels = {
  unexpected_event: UnexpectedEvent,
  other_solution_other: OtherSolution,
};

/** The panel below the chosen reason. By default, it asks for a comment. */
export const ReasonsFactory = (props: PanelProps) => {
  const { booking, currentCancelReason } = props;
  const alternatives = isChildcareReference(booking.universe) ? CHILDCARE_ALTERNATIVES : ALTERNATIVES;
  const Panel = alternatives[currentCancelReason.value] ?? CommentPanel;
  return <Panel {...props} />;
};
