import { translate } from '@tolvik/common/texts/translate';
import type { Thunk } from '@/data/store/conventions/actions';
import type { RootState } from '@/data/store/store';
import type { AddToast } from '@/ui/toasts/useToast';
import { closeReplacedSteps } from './closeReplacedSteps';

const t = translate('alerts');

/**
 * A customer who has begun to modify another booking goes on with that, and a toast says that the new booking was sent.
 * Returns false if nothing is being modified.
 */
export const continueModification =
  (addToast: AddToast): Thunk<boolean, RootState> =>
  (dispatch) => {
    const isModifying = dispatch(closeReplacedSteps());
    if (isModifying) addToast({ type: 'success', content: t('.booking_sent') });
    return isModifying;
  };
