import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { isIOS } from '@/core/config/device';
import { colors } from '@/ui/tokens/colors';
import { findIcon } from './findIcon';
import { iconSelection } from './iconSelection';

const VIEW_BOX_SIZE = 1024;

type SplitNames<Names extends string> = Names extends `${infer First}, ${infer Others}`
  ? First | SplitNames<Others>
  : Names;

/** Any string is allowed, because some names come from data. Unknown names show a question mark. */
export type IconName =
  SplitNames<(typeof iconSelection)['icons'][number]['properties']['name']> | (string & {});

type IconProps = {
  name: IconName;
  size: number;
  color?: string;
  /** What a screen reader says. Without a label, the icon is decoration that screen readers skip. */
  label?: string;
  stroke?: string;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const Icon = memo(function Icon({
  name,
  size,
  color = colors.ink100,
  label,
  stroke,
  strokeWidth,
  style,
  testID = name,
}: IconProps) {
  const { paths, attrs, width } = findIcon(name, iconSelection).icon;
  return (
    <View
      style={style}
      // TalkBack finds the label anyway. As an accessible element, an icon inside a button would be a second stop.
      accessible={Boolean(label) && isIOS()}
      role={label ? 'img' : 'presentation'}
      aria-label={label}
      testID={testID}
    >
      <Svg
        width={size}
        height={size}
        viewBox={`0 0 ${width || VIEW_BOX_SIZE} ${VIEW_BOX_SIZE}`}
        fill={color}
        stroke={stroke}
        strokeWidth={strokeWidth}
        testID={`${testID}-svg`}
      >
        {paths.map((path, index) => (
          <Path key={path} d={path} {...attrs?.[index]} />
        ))}
      </Svg>
    </View>
  );
});
