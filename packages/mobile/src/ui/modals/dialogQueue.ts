import { runAfterClosing } from './runAfterClosing';

/** `outer` is the dialog around this one, such as a form with a field that opens a list. */
export type Dialog = { outer?: Dialog; hasBackdrop: boolean };

/** All open dialogs, including those that wait. The newest is the last. */
let openDialogs: Dialog[] = [];
/** The visible dialog, after the ones around it. */
let shownDialogs: Dialog[] = [];
let isClosing = false;
const listeners = new Set<() => void>();

const notifyListeners = () => {
  for (const onChange of listeners) onChange();
};

const setShownDialogs = (dialogs: Dialog[]) => {
  shownDialogs = dialogs;
  notifyListeners();
};

const hideInnermost = () => {
  isClosing = true;
  setShownDialogs(shownDialogs.slice(0, -1));
  runAfterClosing(() => {
    isClosing = false;
    updateDialogs();
  });
};

/**
 * iOS can't show two modals at once, unless one opens from inside the other. So a dialog waits until the visible one
 * closes. If several dialogs wait, the newest opens first, because it may be the next question of the one that has just
 * closed.
 */
export const updateDialogs = () => {
  if (isClosing) return;
  if (shownDialogs.some((dialog) => !openDialogs.includes(dialog))) {
    // One at a time: if the outer dialog closed first, iOS would keep it on the screen, invisible but blocking taps.
    hideInnermost();
    return;
  }
  const next = openDialogs.findLast(({ outer }) => outer === shownDialogs.at(-1));
  if (next) setShownDialogs([...shownDialogs, next]);
};

/** Returns a function that removes the dialog. Call `updateDialogs` after adding and after removing. */
export const addDialog = (dialog: Dialog) => {
  openDialogs = [...openDialogs, dialog];
  return () => {
    openDialogs = openDialogs.filter((other) => other !== dialog);
  };
};

/** iOS ignores a modal that opens while a system sheet is open, such as the share sheet. This opens it again. */
export const reopenLostDialog = () => {
  if (shownDialogs.length > 0 && !isClosing) hideInnermost();
};

/** The number of open dialogs that are routes. They don't wait for others. */
let routeDialogCount = 0;

const changeRouteDialogCount = (change: number) => {
  routeDialogCount += change;
  notifyListeners();
};

/** Returns a function that removes the dialog. */
export const addRouteDialog = () => {
  changeRouteDialogCount(1);
  return () => changeRouteDialogCount(-1);
};

export const isAnyDialogShown = () => shownDialogs.length > 0 || routeDialogCount > 0;

export const isBackdropShown = () => shownDialogs.some(({ hasBackdrop }) => hasBackdrop);

export const isDialogShown = (dialog: Dialog) => shownDialogs.includes(dialog);

export const subscribeToDialogs = (onChange: () => void) => {
  listeners.add(onChange);
  return () => listeners.delete(onChange);
};
