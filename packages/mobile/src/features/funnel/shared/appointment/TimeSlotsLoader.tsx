import { translate } from '@tolvik/common/texts/translate';
import { ActivityIndicator, View } from 'react-native';
import { calendarStyles } from '@/ui/calendar/calendarStyles';
import { colors } from '@/ui/tokens/colors';

const t = translate('components.loader');

/** Stands in the place of days or hours until it is known when pros can come. */
export const TimeSlotsLoader = () => (
  <View style={calendarStyles.hourListLoader}>
    <ActivityIndicator size="small" color={colors.primary100} accessibilityLabel={t('.loading')} />
  </View>
);
