/*
 * Shows a notice with a single paragraph, passed as a list of one because `texts` takes several,
 * and leaves its visibility to the caller.
 */
import { translate } from '@tolvik/common/texts/translate';
import { NoticeModal } from '../shared/NoticeModal';

const t = translate('screens.categories.sports_coaching.at_home_and_visio_modal');

type SportsCoachingVisioAtHomeModalProps = { isOpen: boolean; close: () => void };

export const SportsCoachingVisioAtHomeModal = (dialog: SportsCoachingVisioAtHomeModalProps) => (
  <NoticeModal {...dialog} title={t('.title')} texts={[t('.text')]} button={t('.button')} />
);
