import { useState } from 'react';
import Svg, { Circle, Line } from 'react-native-svg';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { Press } from '@/ui/buttons/Press';
import { AnimatedAddIcon, CIRCLE, SHAPES } from './AnimatedAddIcon';

const ICON_SIZE = 30;

/** Renders a static icon until the first press: hundreds of animated icons would slow down a long list. */
function AddIcon({ isChecked }: { isChecked: boolean }) {
  const [wasChecked] = useState(isChecked);
  const [hasChanged, setHasChanged] = useState(false);
  if (isChecked !== wasChecked && !hasChanged) setHasChanged(true);

  const { first, second, fill, outline, lines, lineWidth } = isChecked ? SHAPES.tick : SHAPES.plus;
  const stroke = { stroke: lines, strokeWidth: lineWidth, strokeLinecap: 'round' } as const;
  return (
    <Svg width={ICON_SIZE} height={ICON_SIZE}>
      {hasChanged ? (
        <AnimatedAddIcon isChecked={isChecked} />
      ) : (
        <>
          <Circle {...CIRCLE} fill={fill} stroke={outline} />
          <Line {...first} {...stroke} />
          <Line {...second} {...stroke} />
        </>
      )}
    </Svg>
  );
}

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
