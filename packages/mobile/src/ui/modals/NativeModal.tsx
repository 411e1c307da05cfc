import { createContext, memo, use, useEffect, useLayoutEffect, useMemo, useSyncExternalStore } from 'react';
// biome-ignore lint/style/noRestrictedImports: NativeModal wraps Modal.
import { Modal, type ModalProps } from 'react-native';
import { addDialog, type Dialog, isDialogShown, subscribeToDialogs, updateDialogs } from './dialogQueue';
import { useIsScreenFocused } from './useIsScreenFocused';

const OuterDialogContext = createContext<Dialog | undefined>(undefined);

/** Keeps its last content while it waits for the modals inside it to close. */
const LastingModal = memo(Modal, (_, { visible }) => !visible);

/** Returns whether the dialog is visible: while another dialog or screen is in front, an open dialog waits. */
const useDialogQueue = (dialog: Dialog, isOpen: boolean) => {
  const canShow = useIsScreenFocused() && isOpen;
  useLayoutEffect(() => (canShow ? addDialog(dialog) : undefined), [canShow, dialog]);
  // Runs after all layout effects: if one dialog closes and another one opens, both changes are known.
  useEffect(() => {
    if (canShow) updateDialogs();
    return updateDialogs;
  }, [canShow]);
  return useSyncExternalStore(subscribeToDialogs, () => isDialogShown(dialog));
};

type NativeModalProps = Omit<ModalProps, 'visible'> & { isOpen?: boolean; hasBackdrop?: boolean };

/**
 * React Native's modal. Waits until no other one is open. If a modal inside it may be open, close it with `isOpen`
 * instead of unmounting it: iOS can't close both at once.
 */
export const NativeModal = ({ isOpen = true, hasBackdrop = false, ...modal }: NativeModalProps) => {
  const outer = use(OuterDialogContext);
  const dialog = useMemo(() => ({ outer, hasBackdrop }), [outer, hasBackdrop]);
  const isShown = useDialogQueue(dialog, isOpen);
  if (!isShown) return null;
  return (
    <OuterDialogContext value={dialog}>
      <LastingModal {...modal} visible={isOpen} />
    </OuterDialogContext>
  );
};
