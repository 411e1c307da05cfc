import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { addDialog, type Dialog, isDialogShown, subscribeToDialogs, updateDialogs } from './dialogQueue';
import { useIsScreenFocused } from './useIsScreenFocused';

/** Returns whether the dialog is visible: while another dialog or screen is in front, an open dialog waits. */
export const useDialogQueue = (dialog: Dialog, isOpen: boolean) => {
  const canShow = useIsScreenFocused() && isOpen;
  useLayoutEffect(() => (canShow ? addDialog(dialog) : undefined), [canShow, dialog]);
  // Runs after all layout effects: if one dialog closes and another one opens, both changes are known.
  useEffect(() => {
    if (canShow) updateDialogs();
    return updateDialogs;
  }, [canShow]);
  return useSyncExternalStore(subscribeToDialogs, () => isDialogShown(dialog));
};
