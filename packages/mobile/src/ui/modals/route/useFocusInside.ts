/** Phones confine screen readers to an open dialog by themselves. */
export const useFocusInside = () => undefined;
