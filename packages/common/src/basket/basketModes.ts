/** What the customer modifies in an existing booking. */
export const MODIFICATION_MODES = ['modifyPrestations', 'modifyAppointment', 'modification'] as const;

type ModificationMode = (typeof MODIFICATION_MODES)[number];
export type BasketMode = 'creation' | ModificationMode;

export const isModificationMode = (mode: BasketMode): mode is ModificationMode => mode !== 'creation';
