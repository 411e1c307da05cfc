import { translate } from '@tolvik/common/texts/translate';
import { colors } from '@/ui/tokens/colors';

type Marking = { isPrimary?: boolean; isSecondary?: boolean };

/** The keys are days ("YYYY-MM-DD"). */
export type MarkedDates = Record<string, Marking>;

export const getDateColor = ({ isPrimary, isSecondary }: Marking) => {
  if (isPrimary) return colors.primary100;
  return isSecondary ? colors.primary20 : undefined;
};

const t = translate('components.calendar');

/** Custom styles also override the colours of today and of disabled days. */
export const toCustomMarkings = (markedDates: MarkedDates) =>
  Object.fromEntries(
    Object.entries(markedDates).map(([day, marking]) => [
      day,
      {
        accessibilityLabel: marking.isPrimary ? t('.selected_day') : undefined,
        customStyles: {
          container: { backgroundColor: getDateColor(marking) },
          text: { color: marking.isPrimary ? colors.white100 : colors.ink100 },
        },
      },
    ]),
  );
