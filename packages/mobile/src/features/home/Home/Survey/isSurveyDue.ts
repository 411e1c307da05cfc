import AsyncStorage from '@react-native-async-storage/async-storage';
import { ISO_8601_WITH_OFFSET, localDateTime } from '@tolvik/common/dates/localDateTime';
import { NPS_LAST_UPDATE } from '@/data/storage/keys';
import { shouldRequestPermission } from '@/integrations/push/pushService';

export const saveDate = () =>
  AsyncStorage.setItem(NPS_LAST_UPDATE, localDateTime().format(ISO_8601_WITH_OFFSET));

/**
 * Whether to ask the customer now: once a month, but never in the month in which the app came to this phone.
 * As long as pushes can still be asked for, that question comes first.
 */
export const isSurveyDue = async () => {
  const lastOffer = await AsyncStorage.getItem(NPS_LAST_UPDATE);
  if (await shouldRequestPermission()) return false;
  if (lastOffer && localDateTime(lastOffer).isSame(localDateTime(), 'month')) return false;
  await saveDate();
  return lastOffer !== null;
};
