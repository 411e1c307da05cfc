import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useSyncExternalStore } from 'react';
import { isModalRoute } from './screens';

/**
 * Whether this screen is in front, or covered only by dialogs and sheets. Does not use `useNavigationState`, which misses
 * the change when a tab is opened through the params of the navigator around it.
 */
export const useIsScreenVisible = () => {
  const { key } = useRoute();
  const navigation = useNavigation();
  const subscribe = useCallback(
    (onChange: () => void) => navigation.addListener('state', onChange),
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => {
    const { routes, index } = navigation.getState() ?? { routes: [], index: 0 };
    const visibleScreen = routes.slice(0, index + 1).findLast(({ name }) => !isModalRoute(name));
    return visibleScreen?.key === key;
  });
};
