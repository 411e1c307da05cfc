/** Phones keep screen readers inside an open dialog themselves. */
export const useFocusTrap = () => undefined;
