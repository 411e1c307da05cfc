import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import { useEffect } from 'react';
import { useBoolean } from '@/data/hooks/useBoolean';

type Choice = { isPromotionValid?: boolean; cleaningPrestation?: Pick<CleaningPrestation, 'is_recurrent'> };

/** Opens each time that a valid code and a regular cleaning come together. */
export const useRecurringCleaningPromo = ({ isPromotionValid = false, cleaningPrestation }: Choice) => {
  const { value: isOpen, setTrue: open, setFalse: close } = useBoolean(false);
  const isConcerned = isPromotionValid && cleaningPrestation?.is_recurrent === true;

  useEffect(() => {
    if (isConcerned) open();
  }, [isConcerned, open]);

  return { isOpen, close };
};
