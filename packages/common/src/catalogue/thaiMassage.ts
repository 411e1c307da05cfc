export const isThaiMassagePrestation = (reference: string | null | undefined) =>
  Boolean(reference?.startsWith('thai_massage'));
