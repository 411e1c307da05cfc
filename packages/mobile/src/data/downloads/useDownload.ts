import { useState } from 'react';
import { getDocumentHeaders } from '@/core/http/client';
import { toError } from '@/core/http/errors';
import { useBoolean } from '@/data/hooks/useBoolean';
import { files } from '@/integrations/files/files';

const MIME_TYPES_CONFIG = {
  'image/jpeg': 'jpeg',
  'image/jpg': 'jpg',
  'image/png': 'png',
  'application/pdf': 'pdf',
};

type DownloadOptions = {
  notifier: (error: Error) => void;
  /** Without its extension. */
  fileName: string;
  mimeType: keyof typeof MIME_TYPES_CONFIG;
  /** The full URL. */
  path: string;
};

/** File names contain texts from the server. Replaces slashes and leading dots, which could point to another folder. */
export const toFileName = (name: string) =>
  name.replace(/[^\p{L}\p{M}\p{N} ._'’()-]/gu, '-').replace(/^\.+/, '');

/** Downloads a document of the signed-in customer and opens it. */
export const useDownload = ({ notifier, fileName, mimeType, path }: DownloadOptions) => {
  const { value: downloading, setTrue: start, setFalse: stop } = useBoolean(false);
  const [error, setError] = useState<Error>();

  const download = async () => {
    start();
    setError(undefined);
    try {
      await files.saveAndOpen({
        address: path,
        headers: getDocumentHeaders(path),
        name: toFileName(`${fileName}.${MIME_TYPES_CONFIG[mimeType]}`),
        mimeType,
      });
    } catch (failure) {
      const reason = toError(failure);
      setError(reason);
      notifier(reason);
    } finally {
      stop();
    }
  };

  return { download, error, downloading };
};
