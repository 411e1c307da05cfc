import { useNavigationState, useRoute } from '@react-navigation/native';
import { isModalRoute } from './modalRoutes';

/** Whether this screen is the one in front, or lies behind nothing but dialogs and sheets. */
export const useIsScreenVisible = () => {
  const { key } = useRoute();
  return useNavigationState(({ routes, index }) => {
    const behindDialogs = routes.slice(0, index + 1).findLast(({ name }) => !isModalRoute(name));
    return behindDialogs?.key === key;
  });
};
