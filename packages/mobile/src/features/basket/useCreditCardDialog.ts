import { useMainStackRoute } from '@/navigation/hooks';
import { closeScreens } from '@/navigation/mainStack';
import { useCloseThen } from '@/navigation/useCloseThen';
import { useToast } from '@/ui/toasts/useToast';

/** Closes the dialogs that add or delete a credit card. */
export const useCreditCardDialog = () => {
  const { name: dialog } = useMainStackRoute();
  const closeThen = useCloseThen();
  const { addToast } = useToast();
  return {
    close: () => closeThen(),
    succeed: (content: string) => {
      addToast({ type: 'success', content });
      // Not `closeThen`: a push may have opened a booking on top of the dialog.
      closeScreens((name) => name === dialog);
    },
  };
};
