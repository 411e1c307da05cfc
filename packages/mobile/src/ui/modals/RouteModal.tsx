import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { addRouteDialog } from './dialogQueue';
import { useFocusTrap } from './keyboard';
import { ModalContainerWithBackdrop } from './ModalContainerWithBackdrop';
import { ModalLayout, type ModalLayoutProps } from './ModalLayout';
import { useIsScreenFocused } from './useIsScreenFocused';

type RouteModalProps = ModalLayoutProps & { onClose: () => void };

/**
 * The standard dialog as a route, which the navigator shows above the previous screen. It has no `isOpen`: it is open
 * while its route is.
 */
export function RouteModal({ onClose, ...layout }: RouteModalProps) {
  const dialog = useFocusTrap();
  const isFocused = useIsScreenFocused();
  useLayoutEffect(() => (isFocused ? addRouteDialog() : undefined), [isFocused]);
  return (
    <View ref={dialog} role="dialog" aria-modal aria-label={layout.title} style={StyleSheet.absoluteFill}>
      <ModalContainerWithBackdrop onClose={onClose}>
        <ModalLayout {...layout} />
      </ModalContainerWithBackdrop>
    </View>
  );
}
