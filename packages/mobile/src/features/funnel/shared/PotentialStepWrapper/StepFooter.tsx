/*
 * Places a full-width next button in the bottom wrapper and hands it the disabled and loading
 * flags unchanged, so the caller decides when a press counts.
 */
import { Button } from '@/ui/buttons/Button';
import { BottomWrapper } from '@/ui/layout/BottomWrapper';

type StepFooterProps = {
  buttonTitle: string;
  onNext: () => void;
  isNextDisabled?: boolean;
  isNextLoading?: boolean;
};

export const StepFooter = ({ buttonTitle, onNext, isNextDisabled, isNextLoading }: StepFooterProps) => (
  <BottomWrapper>
    <Button size="lg" hasFullWidth isDisabled={isNextDisabled} isLoading={isNextLoading} onPress={onNext}>
      {buttonTitle}
    </Button>
  </BottomWrapper>
);
