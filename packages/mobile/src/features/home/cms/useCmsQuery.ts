import { useEffect, useState } from 'react';

export type CmsQueryState<Document> =
  | { state: 'idle' | 'loading'; document?: undefined; error?: undefined }
  | { state: 'loaded'; document: Document; error?: undefined }
  | { state: 'failed'; document?: undefined; error: Error };

/** Asks when the screen opens, and again when `ask` changes. An answer that comes too late counts no more. */
export const useCmsQuery = <Document>(fetchDocument: () => Promise<Document>) => {
  const [answer, setAnswer] = useState<CmsQueryState<Document>>({ state: 'idle' });

  useEffect(() => {
    let isCurrent = true;
    const settle = (settled: CmsQueryState<Document>) => {
      if (isCurrent) setAnswer(settled);
    };
    setAnswer({ state: 'loading' });
    fetchDocument().then(
      (document) => settle({ state: 'loaded', document }),
      (error) => settle({ state: 'failed', error }),
    );
    return () => {
      isCurrent = false;
    };
  }, [fetchDocument]);

  return answer;
};
