import { View } from 'react-native';
import { Circle, Ellipse, G, Path, Svg } from 'react-native-svg';
import { colors } from '@/ui/tokens/colors';

type InstantTaxCreditIllustrationProps = { width: number; height: number; label?: string };

const INK = { stroke: colors.ink100, strokeWidth: 1.8, strokeLinecap: 'round', fill: 'none' } as const;

/** A coupon on two legs, which holds up its price tag. */
export const InstantTaxCreditIllustration = ({ width, height, label }: InstantTaxCreditIllustrationProps) => (
  <View accessible={Boolean(label)} role="img" aria-label={label}>
    <Svg width={width} height={height} viewBox="0 0 67 68">
      <Ellipse cx="27" cy="64" rx="19" ry="3" fill={colors.a20ink100} />
      <Path d="M21 53v9h-4M33 53v9h4" {...INK} />
      {/* The coupon, with half circles cut out of its edges. */}
      <Path
        d="M9 22h8a3 3 0 0 0 6 0h8a3 3 0 0 0 6 0h8v8a3 3 0 0 0 0 6v8a3 3 0 0 0 0 6v4h-8a3 3 0 0 0-6 0h-8a3 3 0 0 0-6 0h-8v-4a3 3 0 0 0 0-6v-8a3 3 0 0 0 0-6z"
        fill={colors.pink100}
      />
      <Circle cx="20" cy="36" r="2" fill={colors.ink100} />
      <Circle cx="33" cy="36" r="2" fill={colors.ink100} />
      <Path d="M21 42q5.5 5 11 0" {...INK} />
      <Path d="M45 38q7-2 7-12" {...INK} />
      <G transform="rotate(8 50 14)">
        <Path d="M36 14l7-9h20a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H43z" fill={colors.primary100} />
        <Circle cx="41" cy="14" r="1.5" fill={colors.white100} />
        {/* −50% */}
        <G stroke={colors.white100} strokeWidth="1.2" fill="none">
          <Path d="M43.8 14h2.4M51.6 10.9h-3.1l-.3 2.8q3.3-1.1 3.5 1.4-.2 2.6-3.6 1.8" />
          <Ellipse cx="55.3" cy="14" rx="1.5" ry="3.1" />
          <Path d="M62.5 10.9l-3.3 6.2" />
          <Circle cx="59.3" cy="12" r=".9" />
          <Circle cx="62.4" cy="16" r=".9" />
        </G>
      </G>
    </Svg>
  </View>
);
