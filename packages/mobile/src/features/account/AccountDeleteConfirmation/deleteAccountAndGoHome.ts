import { translate } from '@tolvik/common/texts/translate';
import { followThunk } from '@/data/queries/followThunk';
import { actions } from '@/data/store/actions';
import type { Thunk } from '@/data/store/conventions/actions';
import type { RootState } from '@/data/store/store';
import { closeSheetsAndReset } from '@/navigation/closeSheetsAndReset';
import { resetNavigationToHome } from '@/navigation/resets';
import { PAGE_TRANSITION_ANIMATION_MS } from '@/ui/toasts/toastTimes';
import type { AddToast } from '@/ui/toasts/useToast';

const t = translate('screens.account_delete_confirmation');

/** Also opens the home screen if the customer has gone elsewhere, because other screens show data of the deleted account. */
export const deleteAccountAndGoHome =
  (addToast: AddToast): Thunk<Promise<void>, RootState> =>
  async (dispatch, getState) => {
    await followThunk('account_deletion', dispatch(actions.users.deleteAccount()));
    if (!getState().users.deletion.isSuccess) return;
    addToast({ type: 'success', content: t('.deleted'), delay: PAGE_TRANSITION_ANIMATION_MS });
    closeSheetsAndReset(resetNavigationToHome());
  };
