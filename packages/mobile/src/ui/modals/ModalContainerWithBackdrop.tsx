import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { ModalCloseIcon } from './ModalCloseIcon';

const t = translate('components.modal');

const modalStyles = StyleSheet.create({
  // Reversed, so that keyboards and screen readers reach the sheet before the close area above it.
  container: { ...StyleSheet.absoluteFill, flexDirection: 'column-reverse' },
  content: { maxHeight: '85%', overflow: 'hidden', borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  closeBackdrop: { flex: 1 },
});

type ModalContainerWithBackdropProps = {
  /** Without it, there is no close icon, and a press above the sheet does not close it. */
  onClose?: () => void;
  children?: ReactNode;
};

/** A bottom sheet as high as its content, up to a maximum. A press on the visible rest of the screen closes it. */
export const ModalContainerWithBackdrop = ({ onClose, children }: ModalContainerWithBackdropProps) => (
  <KeyboardAvoidingView behavior="padding" style={modalStyles.container}>
    <View style={modalStyles.content}>
      <KeyboardAwareScrollView
        // In browsers, the keyboard can scroll only a view that can have the focus.
        tabIndex={Platform.OS === 'web' ? 0 : undefined}
      >
        {children}
      </KeyboardAwareScrollView>
      {onClose ? <ModalCloseIcon onPress={onClose} /> : null}
    </View>
    {onClose ? (
      <Press
        // On phones, screen readers would start with it, because it is above the title. They use the close icon.
        accessible={false}
        role="button"
        aria-label={t('.close')}
        style={modalStyles.closeBackdrop}
        onPress={onClose}
      />
    ) : null}
  </KeyboardAvoidingView>
);
