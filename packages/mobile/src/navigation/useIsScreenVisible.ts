import { useNavigationState, useRoute } from '@react-navigation/native';
import { isModalRoute } from './modalRoutes';

/** Whether this screen is in front, or covered only by dialogs and sheets. */
export const useIsScreenVisible = () => {
  const { key } = useRoute();
  return useNavigationState(({ routes, index }) => {
    const visibleScreen = routes.slice(0, index + 1).findLast(({ name }) => !isModalRoute(name));
    return visibleScreen?.key === key;
  });
};
