import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIsInSight } from '@/navigation/useIsInSight';
import { colors } from '@/ui/tokens/colors';
import { KeyboardSpace } from './KeyboardSpace';
import { StepFooter } from './StepFooter';
import { useKeyboardVisible } from './useKeyboardVisible';

const t = translate('base');

type PotentialStepWrapperProps = {
  children: ReactNode;
  /** Without it the step has no button: the customer moves on by a tap in its content. */
  onNext?: () => void;
  buttonTitle?: string;
  nextDisabled?: boolean;
  nextLoading?: boolean;
  /** The basket and its button make room for the keyboard. */
  withBasket?: boolean;
  /** The step has something to type. */
  withKeyboard?: boolean;
  withScroll?: boolean;
};

const styles = StyleSheet.create({
  step: { flex: 1, backgroundColor: colors.background },
  scrolled: { flexGrow: 1 },
});

function FocusedStep({
  children,
  onNext,
  buttonTitle = t('.next'),
  nextDisabled = false,
  nextLoading = false,
  withBasket = true,
  withKeyboard = false,
  withScroll = true,
}: PotentialStepWrapperProps) {
  const isKeyboardVisible = useKeyboardVisible(withKeyboard);
  const hasButton = !(withBasket && isKeyboardVisible);
  return (
    <KeyboardSpace withKeyboard={withKeyboard}>
      <View style={styles.step}>
        {withScroll ? (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.scrolled}>
            {children}
          </ScrollView>
        ) : (
          children
        )}
        {onNext && hasButton ? (
          <StepFooter
            buttonTitle={buttonTitle}
            onNext={onNext}
            isNextDisabled={nextDisabled}
            isNextLoading={nextLoading}
          />
        ) : null}
      </View>
    </KeyboardSpace>
  );
}

/**
 * The frame of every step of a booking. A step that stays open under a later one draws nothing:
 * what it must remember lives above this frame.
 */
export const PotentialStepWrapper = (props: PotentialStepWrapperProps) =>
  useIsInSight() ? <FocusedStep {...props} /> : null;
