/*
 * Draws the small SVG pictures for the childcare choices from shared parts: a frame, faces, hands
 * and the calendar. SVG paints children in order, so the calendar comes after the figures it
 * overlaps, and the hands come last to lie on top of it.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { colors } from '@/ui/tokens/colors';
import { CalendarIllustration } from './CalendarIllustration';

const Picture = ({ children }: { children: ReactNode }) => (
  <Svg width={50} height={50} viewBox="0 0 50 51" aria-hidden>
    {children}
  </Svg>
);

/** Eyes and a smile, centred on `x` and `y`. */
const Face = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle cx="-4" cy="-2" r="1.3" fill={colors.ink100} />
    <Circle cx="4" cy="-2" r="1.3" fill={colors.ink100} />
    <Path d="M-4 2q4 4 8 0" fill="none" stroke={colors.ink100} strokeWidth="1.4" strokeLinecap="round" />
  </G>
);

/** Two hands that hold the calendar. */
const Hands = ({ y, left, right = left }: { y: number; left: string; right?: string }) => (
  <>
    <Circle cx="8" cy={y} r="3" fill={left} />
    <Circle cx="42" cy={y} r="3" fill={right} />
  </>
);

/**
 * The arms start at (9, 18) and (41, 18), next to the hands at y 17, so arms and hands have to
 * move together.
 */
export const SpotChildcareIllustration = () => (
  <Picture>
    <Path
      d="M9 18q-2 14 9 18M41 18q2 14-9 18"
      fill="none"
      stroke={colors.blue100}
      strokeWidth="4"
      strokeLinecap="round"
    />
    <Path d="M12 50V39a13 13 0 0 1 26 0v11z" fill={colors.blue100} />
    <Face x={25} y={39} />
    <CalendarIllustration x={9} y={1} />
    <Hands y={17} left={colors.blue100} />
  </Picture>
);

/**
 * The head reaches from y 1 to y 37, and the calendar placed at y 27 is drawn over its lower part.
 * With the face at 16, the smile stays above that.
 */
export const RecurringChildcareIllustration = () => (
  <Picture>
    <Circle cx="25" cy="19" r="18" fill={colors.orangelight} />
    <Face x={25} y={16} />
    <CalendarIllustration x={9} y={27} isEveryDay />
    <Hands y={36} left={colors.orangelight} />
  </Picture>
);

/**
 * The second face is at x 37.5, the middle of the square head, which spans 26 to 49.
 */
export const SharedChildcareIllustration = () => (
  <Picture>
    <Circle cx="13" cy="17" r="12" fill={colors.orangelight} />
    <Rect x="26" y="6" width="23" height="24" rx="4" fill={colors.yellow60} />
    <Face x={13} y={17} />
    <Face x={37.5} y={17} />
    <CalendarIllustration x={9} y={27} isEveryDay />
    <Hands y={36} left={colors.orangelight} right={colors.yellow60} />
  </Picture>
);
