/*
 * Builds three information dialogs on the same NoticeModal and fills each with translated texts.
 * None of them holds state: the caller owns `isOpen` and `close`, and the spread hands both on
 * unchanged.
 */
import { translate } from '@tolvik/common/texts/translate';
import { NoticeModal } from '../shared/NoticeModal';

/**
 * Keys with a leading dot are looked up under this scope. `modals.buttons.close` has no dot, so it
 * is a full key.
 */
const t = translate('screens.categories');

type NoticeProps = { isOpen: boolean; close: () => void };

/** Explains that one pro comes for all massages, and gives them one after the other. */
export const SeveralMassagesModal = (dialog: NoticeProps) => (
  <NoticeModal
    {...dialog}
    title={t('.several_massages.title')}
    texts={t('.several_massages.content').split('\n')}
    button={t('modals.buttons.close')}
  />
);

/**
 * The `**` markers are put around the second text here, so the translations must not contain them
 * as well.
 */
export const SportsCoachingNotAvailableModal = (dialog: NoticeProps) => (
  <NoticeModal
    {...dialog}
    title={t('.sports_coaching.at_home_not_available_modal.title')}
    texts={[
      t('.sports_coaching.at_home_not_available_modal.text_1'),
      `**${t('.sports_coaching.at_home_not_available_modal.text_2')}**`,
    ]}
    button={t('.sports_coaching.at_home_not_available_modal.button')}
  />
);

export const SportsCoachingVisioAtHomeModal = (dialog: NoticeProps) => (
  <NoticeModal
    {...dialog}
    title={t('.sports_coaching.at_home_and_visio_modal.title')}
    texts={[t('.sports_coaching.at_home_and_visio_modal.text')]}
    button={t('.sports_coaching.at_home_and_visio_modal.button')}
  />
);
