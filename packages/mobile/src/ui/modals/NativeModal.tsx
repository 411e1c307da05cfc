import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useMemo } from 'react';
// biome-ignore lint/style/noRestrictedImports: NativeModal wraps Modal.
import { Modal, type ModalProps } from 'react-native';
import type { Dialog } from './dialogQueue';
import { useBackdrop } from './useBackdrop';
import { useDialogQueue } from './useDialogQueue';

const OuterDialogContext = createContext<Dialog | undefined>(undefined);

type NativeModalProps = Omit<ModalProps, 'visible'> & { hasBackdrop?: boolean };

/** React Native's modal, open while it is mounted. Waits until no other one is open. */
export const NativeModal = ({ hasBackdrop = false, ...modal }: NativeModalProps) => {
  const outer = use(OuterDialogContext);
  const isOfApp = use(NavigationContext) === undefined;
  const dialog = useMemo(() => ({ outer, isOfApp }), [outer, isOfApp]);
  const isShown = useDialogQueue(dialog);
  useBackdrop(hasBackdrop && isShown);
  if (!isShown) return null;
  return (
    <OuterDialogContext value={dialog}>
      <Modal {...modal} />
    </OuterDialogContext>
  );
};
