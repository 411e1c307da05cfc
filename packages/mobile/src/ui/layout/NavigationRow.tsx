import type { StyleProp, ViewStyle } from 'react-native';
import { useOnClickThrottled } from '@/ui/buttons/useOnClickThrottled';
import type { IconName } from '@/ui/icons/Icon';
import {
  NavigationItem,
  NavigationItemContent,
  NavigationItemIcon,
  NavigationItemTitle,
} from './NavigationItem';

type NavigationRowProps = {
  iconName: IconName;
  /** The title. */
  children: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A row with an icon and a title. Throttled, because a double tap on a link to a web page would open it twice. */
export function NavigationRow({ iconName, children, onPress, style }: NavigationRowProps) {
  const throttledPress = useOnClickThrottled(onPress);
  return (
    <NavigationItem label={children} onPress={throttledPress} style={style}>
      <NavigationItemIcon name={iconName} />
      <NavigationItemContent>
        <NavigationItemTitle>{children}</NavigationItemTitle>
      </NavigationItemContent>
    </NavigationItem>
  );
}
