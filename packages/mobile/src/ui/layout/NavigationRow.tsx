import type { StyleProp, ViewStyle } from 'react-native';
import { useOnClickThrottled } from '@/ui/buttons/useOnClickThrottled';
import type { IconName } from '@/ui/icons/Icon';
import { NavigationItem } from './NavigationItem';
import { NavigationItemContent } from './NavigationItemContent';
import { NavigationItemIcon } from './NavigationItemIcon';
import { NavigationItemTitle } from './NavigationItemTitle';

type NavigationRowProps = {
  iconName: IconName;
  /** Its name. */
  children: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The plainest row of a menu. Some lead out of the app, where a second tap would open the same page again. */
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
