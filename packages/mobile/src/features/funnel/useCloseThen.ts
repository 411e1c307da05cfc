import { NOOP } from '@/core/config/noop';
import { useMainStackNavigation } from '@/navigation/hooks';

/**
 * Returns a function that closes the current modal route, then runs an action. If the action opens a
 * screen, it opens from the step below. A second press is ignored: it would also close the step below.
 */
export const useCloseThen = () => {
  const navigation = useMainStackNavigation();
  return (action = NOOP) => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    action();
  };
};
