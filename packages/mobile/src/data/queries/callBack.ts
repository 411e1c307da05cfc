import { useMutation } from '@tanstack/react-query';
import { potentials } from '@/data/endpoints/potentials';

/** Asks our team to call the customer about a booking request. */
export const useCallMeBackMutation = () => {
  const { mutate, isPending, isSuccess, error } = useMutation({
    meta: { change: 'call_back' },
    mutationFn: ({ publicId }: { publicId: string }) => potentials.callMeBack(publicId),
  });
  return {
    callMeBack: mutate,
    callMeBackError: error ?? undefined,
    isCallMeBackLoading: isPending,
    isCallMeBackSuccess: isSuccess,
  };
};
