import { useRelativeWidth } from '@/ui/layout/useRelativeWidth';

/** Saves space on narrow phones and for enlarged texts, so that the times can be read. */
export const useScheduleLayout = () => {
  const width = useRelativeWidth();
  return { areButtonsStacked: width <= 360, hasNarrowMargins: width <= 320, isNameAbove: width < 300 };
};
