import { type StyleProp, View, type ViewStyle } from 'react-native';
import { withOpacity } from '@/ui/tokens/colorFunctions';
import { colors } from '@/ui/tokens/colors';

/** Frames the days and hours at which a pro whom the customer wants is free. */
export const AVAILABLE_PRO_COLOR = withOpacity(colors.success100, 0.3);

type AvailableProIconProps = { size: number; style?: StyleProp<ViewStyle> };

/** A green dot in a white ring. Whoever draws it says in words who is free. */
export const AvailableProIcon = ({ size, style }: AvailableProIconProps) => (
  <View
    style={[
      { width: size, height: size, borderRadius: size / 2, borderWidth: size / 8 },
      { borderColor: colors.white100, backgroundColor: colors.success100 },
      style,
    ]}
  />
);
