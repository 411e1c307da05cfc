import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { isIOS } from '@/data/config/device';
import { NOOP } from '@/data/config/noop';
import { Press } from '@/ui/buttons/Press';
import { ModalCloseIcon } from '../ModalCloseIcon';
import { modalStyles } from '../modalStyles';

const t = translate('components.modal');

type ModalContainerWithBackdropProps = { onClose?: () => void; label?: string; children?: ReactNode };

/** The sheet of a route that the navigator itself lays over the screen before. */
export const ModalContainerWithBackdrop = ({
  onClose = NOOP,
  label,
  children,
}: ModalContainerWithBackdropProps) => (
  <KeyboardAvoidingView
    role="dialog"
    aria-modal
    aria-label={label}
    style={modalStyles.container}
    behavior={isIOS() ? 'position' : undefined}
  >
    <Press role="button" aria-label={t('.close')} style={modalStyles.closeBackdrop} onPress={onClose} />
    <View style={modalStyles.content}>
      <ScrollView>{children}</ScrollView>
      <ModalCloseIcon onPress={onClose} />
    </View>
  </KeyboardAvoidingView>
);
