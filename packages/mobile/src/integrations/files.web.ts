import type { files as phoneFiles } from './files';
import { listCalls } from './standIns';

const call = listCalls('files');

const download = (content: Blob, name: string) => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = name;
  link.click();
  // The browser reads the address after the click has ended.
  setTimeout(() => URL.revokeObjectURL(link.href));
};

export const files: typeof phoneFiles = {
  saveAndOpen: async ({ address, headers, name, mimeType }) => {
    call('saveAndOpen', { address, name, mimeType });
    const answer = await fetch(address, { headers });
    if (!answer.ok) throw new Error(`The file could not be downloaded: status ${answer.status}`);
    download(await answer.blob(), name);
  },
};
