import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

const INK = '#243a5e';
const ORANGE = '#f2894f';
const YELLOW = '#ffd25e';
const PINK = '#f7a8b8';

/** Two friends who hug each other. */
export const ThankYouPicture = () => (
  <Svg width={63} height={63} viewBox="0 0 63 63" role="img">
    <Path
      d="M14 17q-3-6 1-10M21 14q-1-6 3-9M28 16q2-5 6-6"
      stroke={INK}
      strokeWidth={2}
      fill="none"
      strokeLinecap="round"
    />
    <Rect x={33} y={20} width={25} height={34} rx={6} fill={YELLOW} />
    <Circle cx={22} cy={33} r={18} fill={ORANGE} />
    <G fill={PINK}>
      <Circle cx={12} cy={37} r={3} />
      <Circle cx={30} cy={37} r={3} />
      <Circle cx={42} cy={36} r={2.5} />
      <Circle cx={54} cy={36} r={2.5} />
    </G>
    <G fill={INK}>
      <Circle cx={16} cy={31} r={2} />
      <Circle cx={27} cy={31} r={2} />
      <Circle cx={45} cy={31} r={2} />
      <Circle cx={52} cy={31} r={2} />
    </G>
    <Path d="M17 37q4 5 9 0M45 37q3.5 4 7 0" stroke={INK} strokeWidth={2} fill="none" strokeLinecap="round" />
    <Path d="M31 44q9 6 19 1" stroke={ORANGE} strokeWidth={5} fill="none" strokeLinecap="round" />
    <Path d="M35 49q-9 4-18-1" stroke={YELLOW} strokeWidth={5} fill="none" strokeLinecap="round" />
    <Path d="M17 50v8M27 50v8M40 54v5M51 54v5" stroke={INK} strokeWidth={2.5} strokeLinecap="round" />
  </Svg>
);
