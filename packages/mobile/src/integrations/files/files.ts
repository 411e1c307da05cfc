import { uuid } from 'expo';
import { Directory, File, Paths } from 'expo-file-system';
import { fetchFile } from '@/core/http/fetchFile';
import { toFileName } from './toFileName';

export type Download = { address: string; headers: Record<string, string>; name: string; mimeType: string };

const getFolder = () => new Directory(Paths.document, 'downloads');

export const files = {
  /**
   * Saves the file in the app's documents and opens it. On Android, this lets all apps that can open such a file read its
   * path from now on. So each file has a folder with a random name, where no other document will replace it.
   */
  saveAndOpen: async ({ address, headers, name, mimeType }: Download) => {
    const content = await fetchFile(address, headers);
    if (!content) return;
    const file = new File(getFolder(), uuid.v4(), toFileName(name));
    file.create({ intermediates: true });
    await file.write(content);
    await File.preview(file, { mimeType });
  },
  /** Deletes all files that `saveAndOpen` has saved. */
  deleteAll: () => {
    const folder = getFolder();
    if (folder.exists) folder.delete();
  },
};
