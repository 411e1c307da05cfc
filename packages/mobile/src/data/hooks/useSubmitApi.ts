import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { useCallback, useEffect, useState } from 'react';

type Submission<Args extends unknown[]> = {
  isCalling: boolean;
  isSuccessful: boolean;
  errors: ErrorTexts;
  apiCall: (...args: Args) => void;
  onSuccess: () => void;
  /** Lets the customer submit the form again after a success. */
  shouldResetOnSuccess?: boolean;
};

const NO_ERRORS: ErrorTexts = [];

/** Tracks a request of the store for one form. Ignores the results of requests from before the form was submitted. */
export const useSubmitApi = <Args extends unknown[] = []>({
  isCalling,
  isSuccessful,
  errors,
  apiCall,
  onSuccess,
  shouldResetOnSuccess = false,
}: Submission<Args>) => {
  const [isSubmitted, setIsSubmitted] = useState(false);

  const submit = useCallback(
    (...args: Args) => {
      setIsSubmitted(true);
      apiCall(...args);
    },
    [apiCall],
  );

  useEffect(() => {
    if (!isSubmitted || !isSuccessful) return;
    onSuccess();
    if (shouldResetOnSuccess) setIsSubmitted(false);
  }, [isSubmitted, isSuccessful, onSuccess, shouldResetOnSuccess]);

  const isLoading = isSubmitted && (isCalling || isSuccessful);
  return [submit, isLoading, isSubmitted ? errors : NO_ERRORS] as const;
};
