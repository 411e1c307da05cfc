/** A new booking, or what the customer modifies in an existing one. */
export type BasketMode = 'creation' | 'modifyPrestations' | 'modifyAppointment' | 'modification';

export const isModificationMode = (mode: BasketMode) => mode !== 'creation';
