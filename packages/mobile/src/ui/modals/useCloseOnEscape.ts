/** Phones have no Escape key. */
export const useCloseOnEscape = (_onClose?: () => void) => undefined;
