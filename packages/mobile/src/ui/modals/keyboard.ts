/** Phones have no Escape key. */
export const useCloseOnEscape = (_onClose?: () => void) => undefined;

/** Phones keep screen readers inside an open dialog themselves. */
export const useFocusTrap = () => undefined;
