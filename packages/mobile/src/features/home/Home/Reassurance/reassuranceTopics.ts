import type { TextName } from '@tolvik/common/texts/TextKey';
import type { ImageSourcePropType } from 'react-native';
import type { trackReassurance } from '@/integrations/tracking/events/home';
import type { IconName } from '@/ui/icons/Icon';
import { commonImages } from '@/ui/images/commonImages';

export type ReassuranceTopic = {
  /** Key of its texts. */
  name: TextName<'screens.home.reassurance.sections'>;
  icon: IconName;
  eventType: Parameters<typeof trackReassurance>[0]['eventType'];
  picture: ImageSourcePropType;
};

export const REASSURANCE_TOPICS: ReassuranceTopic[] = [
  {
    name: 'how_it_work',
    icon: 'heart',
    eventType: 'SecureBookingClick',
    picture: commonImages.puzzleLastPiece,
  },
  { name: 'pros', icon: 'rating-full', eventType: 'VettedProsClick', picture: commonImages.proWithMedal },
  {
    name: 'cancellation_before_session',
    icon: 'check-circle',
    eventType: 'CancellationClick',
    picture: commonImages.phonePickUp,
  },
  { name: 'tolvik', icon: 'check-shield', eventType: 'InsuranceClick', picture: commonImages.everythingOk },
];
