/** A new booking, or what the customer modifies in an existing one. */
export type BasketMode = 'creation' | 'modifyPrestations' | 'modifyAppointment' | 'modification';

const MODIFICATION_MODES: BasketMode[] = ['modifyPrestations', 'modifyAppointment', 'modification'];

export const isModificationMode = (mode: BasketMode) => MODIFICATION_MODES.includes(mode);
