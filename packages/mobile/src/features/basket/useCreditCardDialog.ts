import { useMainStackNavigation } from '@/navigation/hooks';
import { useToast } from '@/ui/toasts/useToast';

/** How a dialog about a saved card ends. */
export const useCreditCardDialog = () => {
  const navigation = useMainStackNavigation();
  const { addToast } = useToast();
  return {
    close: navigation.goBack,
    succeed: (content: string) => {
      addToast({ type: 'success', content });
      // Whoever has closed the dialog meanwhile stays where they are.
      if (navigation.isFocused()) navigation.goBack();
    },
  };
};
