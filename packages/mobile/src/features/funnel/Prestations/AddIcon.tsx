/*
 * Draws the plus or the tick in one Svg, and swaps the plain shapes for AnimatedAddIcon once
 * isChecked has changed.
 */
import { useState } from 'react';
import Svg, { Circle, Line } from 'react-native-svg';
import { AnimatedAddIcon } from './AnimatedAddIcon';
import { CIRCLE, SHAPES } from './addIconShapes';

export const ICON_SIZE = 30;

/** Renders a static icon until the first press: hundreds of animated icons would slow down a long list. */
export function AddIcon({ isChecked }: { isChecked: boolean }) {
  // useState keeps the value of the first render only, so later props can be compared with it.
  const [wasChecked] = useState(isChecked);
  const [hasChanged, setHasChanged] = useState(false);
  // Setting state during render makes React render again at once; the hasChanged check prevents an
  // endless loop. The flag never goes back to false.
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
