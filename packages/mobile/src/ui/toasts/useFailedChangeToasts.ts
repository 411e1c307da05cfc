import { translate } from '@tolvik/common/texts/translate';
import { useEffect } from 'react';
import { type ChangeName, IN_BACKGROUND, queryClient } from '@/data/queries/queryClient';
import { isErrorSeen } from '@/ui/alerts/seenErrors';
import type { AddToast } from './useToast';

const t = translate('alerts.failed_change');

/** By then, the screen that has sent the change has rendered its error, if it is still open. */
const RENDER_DELAY_MS = 300;

/**
 * Adds a toast when a change has failed and no screen shows its error: the customer may have left the screen or closed
 * the dialog while the change was being sent. The next attempt removes the toast, which would contradict a success.
 */
export const useFailedChangeToasts = (addToast: AddToast) =>
  useEffect(() => {
    const changes = queryClient.getMutationCache();
    /** Removes the toast of the latest failure, or prevents it. */
    const removers = new Map<ChangeName, () => void>();
    return changes.subscribe((event) => {
      if (event.type !== 'updated' || event.mutation.meta === IN_BACKGROUND) return;
      const { mutation, action } = event;
      const { change = 'change' } = mutation.meta ?? {};
      if (action.type === 'pending') removers.get(change)?.();
      if (action.type !== 'error') return;
      const { error } = action;
      const timer = setTimeout(() => {
        // A sign-out removes all changes: their errors are not for the next customer.
        const isForCustomer = changes.getAll().includes(mutation);
        if (isForCustomer && !isErrorSeen(error))
          removers.set(change, addToast({ type: 'error', title: t(`.${change}`), content: error }));
      }, RENDER_DELAY_MS);
      removers.set(change, () => clearTimeout(timer));
    });
  }, [addToast]);
