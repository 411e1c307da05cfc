import { NOOP } from '@/core/config/noop';
import { useMainStackNavigation } from './hooks';

/**
 * For a dialog that is a route. Returns a function that closes it, then runs an action. Does nothing if the dialog has
 * been closed already, for example after a second press: going back would then close the screen below.
 */
export const useCloseThen = () => {
  const navigation = useMainStackNavigation();
  return (action = NOOP) => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    action();
  };
};
