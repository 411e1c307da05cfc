/** Only the first letter changes: "lun. 21 déc." gives "Lun. 21 déc." */
export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
