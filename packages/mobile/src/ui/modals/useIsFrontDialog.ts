import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect, useSyncExternalStore } from 'react';

let appDialogs = 0;
const listeners = new Set<() => void>();

const subscribe = (onChange: () => void) => {
  listeners.add(onChange);
  return () => listeners.delete(onChange);
};

const addAppDialogs = (difference: number) => {
  appDialogs += difference;
  for (const onChange of listeners) onChange();
};

/**
 * Phones can't show two native modals at once. So a dialog outside all screens, such as the request to update the app,
 * hides the dialogs of the screens until it closes. Returns `isOpen`, or false while the dialog is hidden.
 */
export const useIsFrontDialog = (isOpen: boolean) => {
  const isAppDialog = use(NavigationContext) === undefined;
  const hasAppDialog = useSyncExternalStore(subscribe, () => appDialogs > 0);
  useLayoutEffect(() => {
    if (!isOpen || !isAppDialog) return;
    addAppDialogs(1);
    return () => addAppDialogs(-1);
  }, [isOpen, isAppDialog]);
  // An app dialog also waits for its own registration, so that the other dialogs close before it opens.
  return isOpen && isAppDialog === hasAppDialog;
};
