import { type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { NOOP } from '@/core/config/noop';
import { addRouteDialog } from '../dialogQueue';
import { ModalSheet } from '../ModalSheet';
import { useIsScreenFocused } from '../useIsScreenFocused';
import { useFocusTrap } from './useFocusTrap';

type ModalContainerWithBackdropProps = {
  onClose?: () => void;
  /** The name of the dialog for screen readers. */
  label?: string;
  children?: ReactNode;
};

/** The sheet of a dialog that is a route. The navigator shows it above the previous screen. */
export function ModalContainerWithBackdrop({
  onClose = NOOP,
  label,
  children,
}: ModalContainerWithBackdropProps) {
  const dialog = useFocusTrap();
  const isFocused = useIsScreenFocused();
  useLayoutEffect(() => (isFocused ? addRouteDialog() : undefined), [isFocused]);
  return (
    <View ref={dialog} role="dialog" aria-modal aria-label={label} style={StyleSheet.absoluteFill}>
      <ModalSheet onClose={onClose}>{children}</ModalSheet>
    </View>
  );
}
