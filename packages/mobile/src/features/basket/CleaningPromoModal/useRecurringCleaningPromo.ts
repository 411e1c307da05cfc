import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import { useEffect } from 'react';
import { useModalObject } from '@/ui/modals/useModalObject';

type Choice = { isPromotionValid?: boolean; cleaningPrestation?: Pick<CleaningPrestation, 'is_recurrent'> };

/** Opens the modal each time a valid promo code is combined with a regular cleaning. */
export const useRecurringCleaningPromo = ({ isPromotionValid = false, cleaningPrestation }: Choice) => {
  const { isOpen, open, close } = useModalObject();
  const hasCodeForRegularCleaning = isPromotionValid && cleaningPrestation?.is_recurrent === true;

  useEffect(() => {
    if (hasCodeForRegularCleaning) open();
  }, [hasCodeForRegularCleaning, open]);

  return { isOpen, close };
};
