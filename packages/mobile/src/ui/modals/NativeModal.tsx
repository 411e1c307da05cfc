import { createContext, memo, use, useMemo } from 'react';
// biome-ignore lint/style/noRestrictedImports: NativeModal wraps Modal.
import { Modal, type ModalProps } from 'react-native';
import type { Dialog } from './dialogQueue';
import { useBackdrop } from './useBackdrop';
import { useDialogQueue } from './useDialogQueue';

const OuterDialogContext = createContext<Dialog | undefined>(undefined);

/** Keeps its last content while it waits for the modals inside it to close. */
const LastingModal = memo(Modal, (_, { visible }) => !visible);

type NativeModalProps = Omit<ModalProps, 'visible'> & { isOpen?: boolean; hasBackdrop?: boolean };

/**
 * React Native's modal. Waits until no other one is open. If a modal inside it may be open, close it with `isOpen`
 * instead of unmounting it: iOS can't close both at once.
 */
export const NativeModal = ({ isOpen = true, hasBackdrop = false, ...modal }: NativeModalProps) => {
  const outer = use(OuterDialogContext);
  const dialog = useMemo(() => ({ outer }), [outer]);
  const isShown = useDialogQueue(dialog, isOpen);
  useBackdrop(hasBackdrop && isShown);
  if (!isShown) return null;
  return (
    <OuterDialogContext value={dialog}>
      <LastingModal {...modal} visible={isOpen} />
    </OuterDialogContext>
  );
};
