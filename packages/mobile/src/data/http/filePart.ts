import { File } from 'expo-file-system';

export type Picture = { uri: string; type: string; name: string };

/** A form takes a file of the phone, which names itself, and reads it when it is sent. An address alone is refused. */
export const toFilePart = async ({ uri }: Picture): Promise<Blob> => new File(uri);
