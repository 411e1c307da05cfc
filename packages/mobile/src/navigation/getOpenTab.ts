import { navigationRef } from './navigationRef';

/** The tab in front, or `undefined` while a screen or sheet is open above the tabs. */
export const getOpenTab = () => {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const [mainStack, ...sheets] = root?.routes ?? [];
  const [mainTabs, ...screens] = mainStack?.state?.routes ?? [];
  if (mainTabs?.name !== 'MainTabs' || sheets.length + screens.length > 0) return undefined;
  const { routes = [], index = 0 } = mainTabs.state ?? {};
  return routes[index]?.name;
};
