/*
 * Shows a notice with two paragraphs, the second one wrapped in `**`, while the caller decides
 * through `isOpen` and `close` when it is visible.
 */
import { translate } from '@tolvik/common/texts/translate';
import { NoticeModal } from '../shared/NoticeModal';

const t = translate('screens.categories.sports_coaching.at_home_not_available_modal');

type SportsCoachingNotAvailableModalProps = { isOpen: boolean; close: () => void };

export const SportsCoachingNotAvailableModal = (dialog: SportsCoachingNotAvailableModalProps) => (
  <NoticeModal
    {...dialog}
    title={t('.title')}
    texts={[t('.text_1'), `**${t('.text_2')}**`]}
    button={t('.button')}
  />
);
