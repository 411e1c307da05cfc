import { colors } from '@/ui/tokens/colors';
import { fontMaker } from '@/ui/tokens/fonts';

const medium = fontMaker({ family: 'WorkSans', weight: 'medium' });
const bold = fontMaker({ family: 'WorkSans', weight: 'bold' });

export const theme = {
  dayTextColor: colors.ink100,
  textDayFontFamily: medium.fontFamily,
  textDayFontWeight: medium.fontWeight,
  textDayFontSize: 15,
  todayTextColor: colors.primary100,
  textDisabledColor: colors.ink50,
  monthTextColor: colors.ink100,
  textMonthFontFamily: bold.fontFamily,
  textMonthFontWeight: bold.fontWeight,
  textMonthFontSize: 16,
  textSectionTitleColor: colors.ink100,
  textDayHeaderFontFamily: bold.fontFamily,
  textDayHeaderFontWeight: bold.fontWeight,
  textDayHeaderFontSize: 13,
};
