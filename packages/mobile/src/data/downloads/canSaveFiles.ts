/** Only old versions of Android require a permission. */
export const canSaveFiles = async () => true;
