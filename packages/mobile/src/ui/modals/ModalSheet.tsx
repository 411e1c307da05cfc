import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { ScrollToTopView } from '@/ui/layout/ScrollToTopView';
import { ModalCloseIcon } from './ModalCloseIcon';
import { modalStyles } from './modalStyles';

const t = translate('components.modal');

// From the bottom up: keyboards and screen readers meet the sheet before the area above it.
const styles = StyleSheet.create({ column: { flex: 1, flexDirection: 'column-reverse' } });

type ModalSheetProps = {
  /** Without it, neither a close icon nor the area above the sheet closes it. */
  onClose?: () => void;
  children?: ReactNode;
};

/** A sheet at the bottom edge, as high as its content as long as some of the screen stays in sight. */
export const ModalSheet = ({ onClose, children }: ModalSheetProps) => (
  <View style={styles.column}>
    <View style={modalStyles.content}>
      <ScrollToTopView
        // A button under a field works at the first touch, not only once the keyboard is gone.
        keyboardShouldPersistTaps="handled"
        // A browser scrolls by keyboard only what can have the focus.
        tabIndex={Platform.OS === 'web' ? 0 : undefined}
      >
        {children}
      </ScrollToTopView>
      {onClose ? <ModalCloseIcon onPress={onClose} /> : null}
    </View>
    {onClose ? (
      <Press role="button" aria-label={t('.close')} style={modalStyles.closeBackdrop} onPress={onClose} />
    ) : null}
  </View>
);
