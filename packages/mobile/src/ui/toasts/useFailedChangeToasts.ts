import type { Mutation } from '@tanstack/react-query';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect } from 'react';
import { queryClient } from '@/data/queries/queryClient';
import { isErrorSeen } from '@/ui/alerts/seenErrors';
import type { AddToast } from './useToast';

const t = translate('alerts.failed_change');

/** By then, the screen that has sent the change has rendered its error, if it is still open. */
const RENDER_DELAY_MS = 300;

/** The variables that tell which booking, request or card a mutation changes. */
const ID_NAMES = ['booking', 'public_id', 'publicId', 'orderId', 'potentialPublicId'];

/** The same for each attempt at the same change, even if the customer has chosen another reason or amount meanwhile. */
const getChangeKey = ({ meta, options, state }: Mutation<unknown, Error, unknown>) =>
  JSON.stringify([meta?.change, options.mutationKey, state.variables], ID_NAMES);

/**
 * Adds a toast when a change has failed and no screen shows its error: the customer may have left the screen or closed
 * the dialog while the change was being sent. The next attempt at the same change removes the toast, which would
 * contradict a success.
 */
export const useFailedChangeToasts = (addToast: AddToast) =>
  useEffect(() => {
    const changes = queryClient.getMutationCache();
    /** Remove the toast of the latest failure of each change, or prevent it. */
    const removers = new Map<string, () => void>();
    return changes.subscribe((event) => {
      if (event.type !== 'updated' || event.mutation.meta?.isInBackground) return;
      const { mutation, action } = event;
      const key = getChangeKey(mutation);
      if (action.type === 'pending') removers.get(key)?.();
      if (action.type !== 'error') return;
      const { error } = action;
      const timer = setTimeout(() => {
        // A sign-out removes all changes: their errors are not for the next customer.
        const isForCustomer = changes.getAll().includes(mutation);
        if (!isForCustomer || isErrorSeen(error)) return;
        const { change = 'change' } = mutation.meta ?? {};
        removers.set(key, addToast({ type: 'error', title: t(`.${change}`), content: error }));
      }, RENDER_DELAY_MS);
      removers.set(key, () => clearTimeout(timer));
    });
  }, [addToast]);
