import { translate } from '@tolvik/common/texts/translate';
import { ActivityIndicator, View } from 'react-native';
import { calendarStyles } from '@/ui/calendar/calendarStyles';
import { colors } from '@/ui/tokens/colors';

const t = translate('components.loader');

/** Shown in place of days or hours while the time slots are loading. */
export const TimeSlotsLoader = () => (
  <View style={calendarStyles.hourListLoader}>
    <ActivityIndicator size="small" color={colors.primary100} accessibilityLabel={t('.loading')} />
  </View>
);
