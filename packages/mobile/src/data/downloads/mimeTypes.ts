export const MIME_TYPES_CONFIG = {
  'image/jpeg': { extension: 'jpeg', mime: 'image/jpeg' },
  'image/jpg': { extension: 'jpg', mime: 'image/jpg' },
  'image/png': { extension: 'png', mime: 'image/png' },
  'application/pdf': { extension: 'pdf', mime: 'application/pdf' },
};

export type DownloadMimeType = keyof typeof MIME_TYPES_CONFIG;
