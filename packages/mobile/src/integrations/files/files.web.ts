import { fetchFile } from '@/core/http/fetchFile';
import { recordCalls } from '@/integrations/standIns';
import type { files as phoneFiles } from './files';

const call = recordCalls('files');

const download = (content: Blob, name: string) => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = name;
  link.click();
  // The browser reads the URL only after the click event.
  setTimeout(() => URL.revokeObjectURL(link.href));
};

export const files: typeof phoneFiles = {
  saveAndOpen: async ({ address, headers, name, mimeType }) => {
    call('saveAndOpen', { address, name, mimeType });
    const content = await fetchFile(address, headers);
    if (content) download(new Blob([content], { type: mimeType }), name);
  },
  // The browser has saved them in the customer's own folder.
  deleteAll: () => {},
};
