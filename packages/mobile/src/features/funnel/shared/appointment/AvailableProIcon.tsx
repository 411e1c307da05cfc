import { type StyleProp, View, type ViewStyle } from 'react-native';
import { withOpacity } from '@/ui/tokens/colorFunctions';
import { colors } from '@/ui/tokens/colors';

/** Marks the days and hours at which a wanted pro is available. */
export const AVAILABLE_PRO_COLOR = withOpacity(colors.success100, 0.3);

type AvailableProIconProps = {
  size: number;
  /** For screen readers: the available pros. Leave it out if a text beside the icon already names them. */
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
