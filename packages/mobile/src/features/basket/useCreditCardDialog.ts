import { useMainStackNavigation } from '@/navigation/hooks';
import { useToast } from '@/ui/toasts/useToast';

/** Closes the dialogs that add or delete a credit card. */
export const useCreditCardDialog = () => {
  const navigation = useMainStackNavigation();
  const { addToast } = useToast();
  return {
    close: navigation.goBack,
    succeed: (content: string) => {
      addToast({ type: 'success', content });
      // If the customer has already closed the dialog, going back would close the screen below.
      if (navigation.isFocused()) navigation.goBack();
    },
  };
};
