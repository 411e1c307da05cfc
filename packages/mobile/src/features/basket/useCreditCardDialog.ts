import { useRoute } from '@react-navigation/native';
import { removeSteps } from '@/navigation/removeSteps';
import { useCloseThen } from '@/navigation/useCloseThen';
import { useToast } from '@/ui/toasts/useToast';

/** Closes the dialogs that add or delete a credit card. */
export const useCreditCardDialog = () => {
  const dialog = useRoute();
  const closeThen = useCloseThen();
  const { addToast } = useToast();
  return {
    close: () => closeThen(),
    succeed: (content: string) => {
      addToast({ type: 'success', content });
      // Not `closeThen`: a push may have opened a booking on top of the dialog.
      removeSteps((name) => name === dialog.name);
    },
  };
};
