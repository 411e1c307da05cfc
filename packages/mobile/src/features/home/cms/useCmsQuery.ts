import { useEffect, useState } from 'react';

export type CmsAnswer<Document> =
  | { state: 'idle' | 'loading'; document?: undefined; error?: undefined }
  | { state: 'loaded'; document: Document; error?: undefined }
  | { state: 'failed'; document?: undefined; error: Error };

/** Asks when the screen opens, and again when `ask` changes. An answer that comes too late counts no more. */
export const useCmsQuery = <Document>(ask: () => Promise<Document>) => {
  const [answer, setAnswer] = useState<CmsAnswer<Document>>({ state: 'idle' });

  useEffect(() => {
    let isCurrent = true;
    const settle = (settled: CmsAnswer<Document>) => {
      if (isCurrent) setAnswer(settled);
    };
    setAnswer({ state: 'loading' });
    ask().then(
      (document) => settle({ state: 'loaded', document }),
      (error) => settle({ state: 'failed', error }),
    );
    return () => {
      isCurrent = false;
    };
  }, [ask]);

  return answer;
};
