import { translate } from '@tolvik/common/texts/translate';
import { memo, type ReactNode } from 'react';
import { KeyboardAvoidingView, Modal as NativeModal, View } from 'react-native';
import { GestureHandlerRootView, ScrollView } from 'react-native-gesture-handler';
import { isIOS } from '@/data/config/device';
import { NOOP } from '@/data/config/noop';
import { Press } from '@/ui/buttons/Press';
import { cs } from '@/ui/tokens/styles';
import { ModalCloseIcon } from './ModalCloseIcon';
import { modalStyles } from './modalStyles';
import { useBackdrop } from './useBackdrop';

const t = translate('components.modal');

type ModalContainerWithBackdropProps = {
  open?: boolean;
  onClosed?: () => void;
  options?: { closable: boolean };
  /** What a screen reader calls the dialog. */
  label?: string;
  children?: ReactNode;
};

/** A sheet in a window of its own, over the dimmed app. */
export const ModalContainerWithBackdrop = memo(function ModalContainerWithBackdrop({
  open = false,
  onClosed = NOOP,
  options = { closable: false },
  label,
  children,
}: ModalContainerWithBackdropProps) {
  useBackdrop(open);
  if (!open) return null;
  return (
    <NativeModal visible transparent animationType="slide" accessible role="alert" aria-label={label}>
      {/* On Android, gestures end at the border of a window: each needs a root of its own. */}
      <GestureHandlerRootView style={cs.container}>
        <KeyboardAvoidingView style={modalStyles.container} behavior={isIOS() ? 'padding' : undefined}>
          <Press
            role="button"
            aria-label={t('.close')}
            style={modalStyles.closeBackdrop}
            onPress={options.closable ? onClosed : NOOP}
          />
          <View style={modalStyles.content}>
            <ScrollView>{children}</ScrollView>
            {options.closable ? <ModalCloseIcon onPress={onClosed} /> : null}
          </View>
        </KeyboardAvoidingView>
      </GestureHandlerRootView>
    </NativeModal>
  );
});
