import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { AddIcon, ICON_SIZE } from './AddIcon';

type AddButtonProps = {
  isChecked: boolean;
  onPress: () => void;
  /** For screen readers. */
  label: string;
};

/** A plus icon that turns into a tick. */
export const AddButton = ({ isChecked, onPress, label }: AddButtonProps) => (
  <Press
    role="switch"
    aria-label={label}
    aria-checked={isChecked}
    hitSlop={getHitSlop(ICON_SIZE)}
    onPress={onPress}
  >
    <AddIcon isChecked={isChecked} />
  </Press>
);
