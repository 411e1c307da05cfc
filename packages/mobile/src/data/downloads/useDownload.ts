import { useState } from 'react';
import { getDocumentHeaders } from '@/core/http/client';
import { toError } from '@/core/http/errors';
import { useBoolean } from '@/data/hooks/useBoolean';
import { files } from '@/integrations/files/files';
import { type DownloadMimeType, MIME_TYPES_CONFIG } from './mimeTypes';

type DownloadOptions = {
  notifier: (error: Error) => void;
  /** Without its extension. */
  fileName: string;
  mimeType: DownloadMimeType;
  /** The full URL. */
  path: string;
};

/** Downloads a document of the signed-in customer and opens it. */
export const useDownload = ({ notifier, fileName, mimeType, path }: DownloadOptions) => {
  const { value: downloading, setTrue: start, setFalse: stop } = useBoolean(false);
  const [error, setError] = useState<Error>();

  const download = async () => {
    start();
    setError(undefined);
    try {
      const { extension, mime } = MIME_TYPES_CONFIG[mimeType];
      await files.saveAndOpen({
        address: path,
        headers: getDocumentHeaders(path),
        name: `${fileName}.${extension}`,
        mimeType: mime,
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
