/*
 * Runs an asynchronous fetch for a component and reports its progress as one state object. Callers
 * must pass a stable function, since one created anew on each render would start another request
 * after each state change.
 */
import { useEffect, useState } from 'react';

type CmsQueryState<Document> =
  | { state: 'idle' | 'loading'; document?: undefined; error?: undefined }
  | { state: 'loaded'; document: Document; error?: undefined }
  | { state: 'failed'; document?: undefined; error: Error };

/** Fetches on mount, and again when `fetchDocument` changes. Ignores the responses to earlier requests. */
export const useCmsQuery = <Document>(fetchDocument: () => Promise<Document>) => {
  const [queryState, setQueryState] = useState<CmsQueryState<Document>>({ state: 'idle' });

  useEffect(() => {
    let isCurrent = true;
    const updateState = (newState: CmsQueryState<Document>) => {
      if (isCurrent) setQueryState(newState);
    };
    // Also drops the previous document, so a refetch shows loading instead of old content.
    setQueryState({ state: 'loading' });
    fetchDocument().then(
      (document) => updateState({ state: 'loaded', document }),
      (error) => updateState({ state: 'failed', error }),
    );
    return () => {
      isCurrent = false;
    };
  }, [fetchDocument]);

  return queryState;
};
