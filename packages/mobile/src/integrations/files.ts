import { File, Paths } from 'expo-file-system';

export type Download = { address: string; headers: Record<string, string>; name: string; mimeType: string };

/** A name comes from the marketplace: it must not lead out of the app's folder. */
const toFileName = (name: string) => name.replace(/[/\\:]/g, '-');

export const files = {
  /** Keeps the file in the app's documents, in place of an older one of that name, and shows it. */
  saveAndOpen: async ({ address, headers, name, mimeType }: Download) => {
    const destination = new File(Paths.document, toFileName(name));
    const file = await File.downloadFileAsync(address, destination, { headers, idempotent: true });
    await File.preview(file, { mimeType });
  },
};
