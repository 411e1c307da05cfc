import { Directory, File, Paths } from 'expo-file-system';
import { fetchFile } from '@/core/http/fetchFile';

export type Download = {
  address: string;
  headers: Record<string, string>;
  /** With its extension. */
  name: string;
  mimeType: string;
};

const getFolder = () => new Directory(Paths.document, 'downloads');

export const files = {
  saveAndOpen: async ({ address, headers, name, mimeType }: Download) => {
    const content = await fetchFile(address, headers);
    if (!content) return;
    const file = new File(getFolder(), name);
    file.create({ intermediates: true, overwrite: true });
    await file.write(content);
    await File.preview(file, { mimeType });
  },
  /** Deletes the documents that lie inside the app. */
  deleteAll: () => {
    const folder = getFolder();
    if (folder.exists) folder.delete();
  },
};
