import { File } from 'expo-file-system';

export type Picture = { uri: string; type: string; name: string };

/** `FormData` only accepts a `File` here, not a URI. It reads the name and the content itself when the form is sent. */
export const toFilePart = async ({ uri }: Picture): Promise<Blob> => new File(uri);
