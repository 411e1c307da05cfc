import { translate } from '@tolvik/common/texts/translate';
import { useEffect } from 'react';
import { IN_BACKGROUND, queryClient } from '@/data/queries/queryClient';
import { isErrorSeen } from '@/ui/alerts/seenErrors';
import type { ToastRecord } from './useToast';

const t = translate('alerts.failed_change');

/** By then, the screen that has sent the change has rendered its error, if it is still open. */
const RENDER_DELAY_MS = 300;

/**
 * Adds a toast when a change has failed and no screen shows its error: the customer may have left the screen or closed
 * the dialog while the change was being sent.
 */
export const useFailedChangeToasts = (addToast: (toast: ToastRecord) => void) =>
  useEffect(() => {
    const changes = queryClient.getMutationCache();
    return changes.subscribe((event) => {
      if (event.type !== 'updated' || event.action.type !== 'error') return;
      const { mutation, action } = event;
      const { error } = action;
      if (mutation.meta === IN_BACKGROUND) return;
      setTimeout(() => {
        // A sign-out removes all changes: their errors are not for the next customer.
        const isForCustomer = changes.getAll().includes(mutation);
        if (isForCustomer && !isErrorSeen(error))
          addToast({ type: 'error', title: t(`.${mutation.meta?.change ?? 'change'}`), content: error });
      }, RENDER_DELAY_MS);
    });
  }, [addToast]);
