import { NOOP } from '@/data/config/noop';
import { useMainStackNavigation } from '@/navigation/hooks';

/**
 * Closes a dialog or a sheet that is a route, and only then does what was asked: what opens next opens from
 * the step below. A second press finds the route closed, and must not take the customer back further.
 */
export const useCloseThen = () => {
  const navigation = useMainStackNavigation();
  return (action = NOOP) => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    action();
  };
};
