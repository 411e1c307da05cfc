import { File, Paths } from 'expo-file-system';
import { fetchFile } from '@/core/http/fetchFile';
import { toFileName } from './toFileName';

export type Download = { address: string; headers: Record<string, string>; name: string; mimeType: string };

export const files = {
  /** Saves the file in the app's documents, where it replaces a file with the same name, and opens it. */
  saveAndOpen: async ({ address, headers, name, mimeType }: Download) => {
    const content = await fetchFile(address, headers);
    if (!content) return;
    const file = new File(Paths.document, toFileName(name));
    await file.write(content);
    await File.preview(file, { mimeType });
  },
};
