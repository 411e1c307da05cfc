import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { colors } from '@/ui/tokens/colors';

const LEAF =
  'M18.9 1.6C12.2 1.2 6.3 2.6 4 6.6c-1.5 2.6-1 5.3.3 7.2L2 16.4l1.2 1.1 2.4-2.4c2.1 1.3 5 1.4 7.4-.3 3.7-2.6 5.6-7.6 5.9-13.2z';

type NearProIconProps = {
  width: number;
  height: number;
  /** For screen readers: the names of the pros nearby. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** A leaf, because a pro who is already nearby travels less. */
export const NearProIcon = ({ width, height, label, style }: NearProIconProps) => (
  <View role={label ? 'img' : 'presentation'} aria-label={label} style={style}>
    <Svg width={width} height={height} viewBox="0 0 21 18.88">
      <Path
        d={LEAF}
        fill={colors.success100}
        stroke={colors.white100}
        strokeWidth={1.6}
        strokeLinejoin="round"
      />
    </Svg>
  </View>
);
