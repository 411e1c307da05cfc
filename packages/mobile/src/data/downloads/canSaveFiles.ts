/** Only old Androids ask for a permission. */
export const canSaveFiles = async () => true;
