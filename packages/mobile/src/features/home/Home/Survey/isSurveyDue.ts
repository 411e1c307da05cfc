import AsyncStorage from '@react-native-async-storage/async-storage';
import { ISO_8601_WITH_OFFSET, localDateTime } from '@tolvik/common/dates/localDateTime';
import { NPS_LAST_UPDATE } from '@/core/storage/keys';
import { shouldRequestPermission } from '@/integrations/push/pushService';

const saveDate = () => AsyncStorage.setItem(NPS_LAST_UPDATE, localDateTime().format(ISO_8601_WITH_OFFSET));

/**
 * Whether to show the survey now: once a month, but never in the month in which the app was installed.
 * The request for push notifications comes first, as long as the customer has not answered it.
 */
export const isSurveyDue = async () => {
  const lastOffer = await AsyncStorage.getItem(NPS_LAST_UPDATE);
  if (await shouldRequestPermission()) return false;
  if (lastOffer && localDateTime(lastOffer).isSame(localDateTime(), 'month')) return false;
  await saveDate();
  return lastOffer !== null;
};
