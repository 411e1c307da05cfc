/*
 * Shows a full-width button at the bottom whose look and text follow isChecked: primary with the
 * add text, or secondary with the remove text. The caller handles the press.
 */
import { translate } from '@tolvik/common/texts/translate';
import { Button } from '@/ui/buttons/Button';
import { BottomWrapper } from '@/ui/layout/BottomWrapper';

const t = translate('components.prestation_details');

type AddOrRemoveButtonProps = { isChecked: boolean; onPress: () => void };

export const AddOrRemoveButton = ({ isChecked, onPress }: AddOrRemoveButtonProps) => (
  <BottomWrapper>
    <Button size="lg" hasFullWidth variant={isChecked ? 'secondary' : 'primary'} onPress={onPress}>
      {t(isChecked ? '.remove_button' : '.add_button')}
    </Button>
  </BottomWrapper>
);
