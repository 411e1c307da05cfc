import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { addDialog, type Dialog, isDialogShown, subscribeToDialogs, updateDialogs } from './dialogQueue';
import { useIsScreenFocused } from './useIsScreenFocused';

/** Keeps the dialog open while the caller is mounted. Returns false while another dialog or screen is in front. */
export const useDialogQueue = (dialog: Dialog) => {
  const isScreenFocused = useIsScreenFocused();
  useLayoutEffect(() => (isScreenFocused ? addDialog(dialog) : undefined), [isScreenFocused, dialog]);
  // Runs after all layout effects: if one dialog closes and another one opens, both changes are known.
  useEffect(() => {
    if (isScreenFocused) updateDialogs();
    return updateDialogs;
  }, [isScreenFocused]);
  return useSyncExternalStore(subscribeToDialogs, () => isDialogShown(dialog));
};
