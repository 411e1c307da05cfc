import { useCallback, useEffect, useState } from 'react';
import type { ErrorTexts } from '@/data/http/ApiError';

type Submission = {
  isCalling: boolean;
  isSuccessful: boolean;
  errors: ErrorTexts;
  apiCall: () => void;
  onSuccess: () => void;
  /** Each later success needs a submit of its own. */
  shouldResetOnSuccess?: boolean;
};

const NO_ERRORS: ErrorTexts = [];

/** Follows a request of the store for one form: what became of earlier requests is not this form's affair. */
export const useSubmitApi = ({
  isCalling,
  isSuccessful,
  errors,
  apiCall,
  onSuccess,
  shouldResetOnSuccess = false,
}: Submission) => {
  const [isSubmitted, setIsSubmitted] = useState(false);

  const submit = useCallback(() => {
    setIsSubmitted(true);
    apiCall();
  }, [apiCall]);

  useEffect(() => {
    if (!isSubmitted || !isSuccessful) return;
    onSuccess();
    if (shouldResetOnSuccess) setIsSubmitted(false);
  }, [isSubmitted, isSuccessful, onSuccess, shouldResetOnSuccess]);

  const isLoading = isSubmitted && (isCalling || isSuccessful);
  return [submit, isLoading, isSubmitted ? errors : NO_ERRORS] as const;
};
