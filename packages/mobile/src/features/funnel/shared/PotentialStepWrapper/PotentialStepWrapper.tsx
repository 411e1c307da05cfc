import { translate } from '@tolvik/common/texts/translate';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatestCallback } from '@/data/hooks/useLatestCallback';
import { BottomSheetBasket } from '@/features/basket/shared/BottomSheetBasket/BottomSheetBasket';
import { useCollapsedHeight } from '@/features/basket/shared/BottomSheetBasket/sheetDimensions';
import { useIsScreenVisible } from '@/navigation/useIsScreenVisible';
import { Button } from '@/ui/buttons/Button';
import { BottomWrapper } from '@/ui/layout/BottomWrapper';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { HasFooterContext } from '@/ui/layout/ScreenLayout';
import { colors } from '@/ui/tokens/colors';
import { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer';
import { useKeyboardVisible } from './useKeyboardVisible';

const t = translate('base');

type StepFooterProps = {
  buttonTitle: string;
  onNext: () => void;
  isNextDisabled?: boolean;
  isNextLoading?: boolean;
};

const StepFooter = ({ buttonTitle, onNext, isNextDisabled, isNextLoading }: StepFooterProps) => (
  <BottomWrapper>
    <Button size="lg" hasFullWidth isDisabled={isNextDisabled} isLoading={isNextLoading} onPress={onNext}>
      {buttonTitle}
    </Button>
  </BottomWrapper>
);

type PotentialStepWrapperProps = {
  children: ReactNode;
  /** Without it, the step has no next button: a tap in its content opens the next step. */
  onNext?: () => void;
  buttonTitle?: string;
  nextDisabled?: boolean;
  nextLoading?: boolean;
  /**
   * Shows the next button on the basket, which is hidden while the keyboard is open. If false,
   * shows it in a plain footer.
   */
  withBasket?: boolean;
  /** The step has text fields. */
  withKeyboard?: boolean;
  withScroll?: boolean;
};

const styles = StyleSheet.create({
  step: { flex: 1, backgroundColor: colors.background },
  content: { flex: 1 },
  scrolled: { flexGrow: 1 },
});

/** Hides the step from screen readers and keyboards while the expanded basket covers it. `inert` is for browsers. */
const COVERED = { 'aria-hidden': true, inert: true };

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
  const [isCovered, setIsCovered] = useState(false);
  const handleNext = useLatestCallback(onNext);
  const { collapsedHeight, measureRow } = useCollapsedHeight();
  const showsBasket = withBasket && !isKeyboardVisible;
  const button = onNext && {
    buttonTitle,
    onNext: handleNext,
    isNextDisabled: nextDisabled,
    isNextLoading: nextLoading,
  };
  return (
    <KeyboardAvoidingContainer withKeyboard={withKeyboard}>
      <View style={styles.step}>
        <View
          {...(isCovered && COVERED)}
          style={[styles.content, button && showsBasket && { marginBottom: collapsedHeight }]}
        >
          <HasFooterContext value={Boolean(button)}>
            {withScroll ? (
              <KeyboardAwareScrollView contentContainerStyle={styles.scrolled}>
                {children}
              </KeyboardAwareScrollView>
            ) : (
              children
            )}
          </HasFooterContext>
          {button && !withBasket ? <StepFooter {...button} /> : null}
        </View>
        {button && showsBasket ? (
          <BottomSheetBasket
            {...button}
            collapsedHeight={collapsedHeight}
            onRowLayout={measureRow}
            onCoveredChange={setIsCovered}
          />
        ) : null}
      </View>
    </KeyboardAvoidingContainer>
  );
}

/**
 * The layout of every booking step. The children unmount while a later step is open, so
 * state that must be kept belongs in the component that renders this wrapper.
 */
export const PotentialStepWrapper = (props: PotentialStepWrapperProps) =>
  useIsScreenVisible() ? <FocusedStep {...props} /> : null;
