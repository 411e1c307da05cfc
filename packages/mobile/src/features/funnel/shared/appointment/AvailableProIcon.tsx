import { type StyleProp, View, type ViewStyle } from 'react-native';
import { withOpacity } from '@/ui/tokens/colorFunctions';
import { colors } from '@/ui/tokens/colors';

/** Frames the days and hours at which a pro whom the customer wants is free. */
export const AVAILABLE_PRO_COLOR = withOpacity(colors.success100, 0.3);

type AvailableProIconProps = {
  size: number;
  /** Who is free, for screen readers. Beside a text that says so, it only decorates. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** A green dot in a white ring. */
export const AvailableProIcon = ({ size, label, style }: AvailableProIconProps) => (
  <View
    role={label ? 'img' : 'presentation'}
    aria-label={label}
    style={[
      { width: size, height: size, borderRadius: size / 2, borderWidth: size / 8 },
      { borderColor: colors.white100, backgroundColor: colors.success100 },
      style,
    ]}
  />
);
