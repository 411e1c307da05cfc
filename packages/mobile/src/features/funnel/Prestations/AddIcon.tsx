import { useState } from 'react';
import Svg, { Circle, Line } from 'react-native-svg';
import { AnimatedAddIcon } from './AnimatedAddIcon';
import { CIRCLE, SHAPES } from './addIconShapes';

export const ICON_SIZE = 30;

/** Hundreds of them stand still in a long list: only those that were pressed carry the means to move. */
export function AddIcon({ isChecked }: { isChecked: boolean }) {
  const [wasChecked] = useState(isChecked);
  const [hasMoved, setHasMoved] = useState(false);
  if (isChecked !== wasChecked && !hasMoved) setHasMoved(true);

  const { first, second, fill, outline, lines, lineWidth } = isChecked ? SHAPES.tick : SHAPES.plus;
  const stroke = { stroke: lines, strokeWidth: lineWidth, strokeLinecap: 'round' } as const;
  return (
    <Svg width={ICON_SIZE} height={ICON_SIZE}>
      {hasMoved ? (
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
