/*
 * Chooses the texts of the modification recap from plain flags, without reading the store, so
 * callers must pass in what they have computed.
 */
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.recap.modification');

/** For a regular cleaning, the title says whether one session or all sessions change. */
export const getAlertTitle = (
  isRecurring: boolean,
  updateAllOccurrences: boolean,
  hasModifications: boolean,
) => {
  if (!hasModifications) return t('.alert.no_modification.title');
  if (!isRecurring) return t('.alert.with_modifications.title.spot');
  // Reached only by a changed, recurring booking, so `updateAllOccurrences` is ignored in the
  // other cases.
  return t(`.alert.with_modifications.title.${updateAllOccurrences ? 'all_sessions' : 'one_session'}`);
};

/**
 * `proName` is used only in the text for a changed booking.
 */
export const getAlertText = (hasModifications: boolean, proName?: string) =>
  hasModifications ? t('.alert.with_modifications.text', { proName }) : t('.alert.no_modification.text');

export const getNextButtonText = (hasModifications: boolean) =>
  t(hasModifications ? '.button.update' : '.button.no_changes');
