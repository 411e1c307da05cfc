import { useCloseThen } from '@/navigation/useCloseThen';
import { useToast } from '@/ui/toasts/useToast';

/** Closes the dialogs that add or delete a credit card. */
export const useCreditCardDialog = () => {
  const closeThen = useCloseThen();
  const { addToast } = useToast();
  return {
    close: () => closeThen(),
    succeed: (content: string) => {
      addToast({ type: 'success', content });
      closeThen();
    },
  };
};
