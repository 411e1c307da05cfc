import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import { PushPermissionRequest } from '@/features/home/shared/prompts/PushPermissionRequest';
import { RatingRequest } from '@/features/home/shared/prompts/RatingRequest';
import { useIgnoreBackButton } from '@/navigation/backButton';
import { useHasRendered } from '@/ui/layout/useHasRendered';
import { colors } from '@/ui/tokens/colors';
import { ClosedUniverseNotice } from './ClosedUniverseNotice';
import { ContactCard } from './ContactCard';
import { HomeHeader } from './HomeHeader';
import { Newsfeed } from './Newsfeed/Newsfeed';
import { NextBooking } from './NextBooking';
import { NOTIFICATIONS_ZONE_LOADED_TEST_ID, NotificationsZone } from './Notifications/NotificationsZone';
import { ReassuranceSection } from './ReassuranceSection';
import { SpotlightPrestations } from './Spotlight/SpotlightPrestations';
import { NpsModal } from './Survey/NpsModal';
import { useHomeEffects } from './useHomeEffects';
import { usePrompts } from './usePrompts';
import { useUniversePress } from './useUniversePress';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white100 },
  notifications: { marginHorizontal: 20 },
});

export function Home() {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const { onUniversePress, closedNotice } = useUniversePress();
  useHomeEffects(onUniversePress);
  const { pushPrompt, ratingPrompt } = usePrompts();
  useIgnoreBackButton();
  const hasRendered = useHasRendered();

  return (
    <>
      <ScrollView bounces={false} overScrollMode="never" style={styles.screen}>
        <HomeHeader onUniversePress={onUniversePress} />
        <View style={styles.notifications}>
          {isSignedIn ? <NotificationsZone /> : <View testID={NOTIFICATIONS_ZONE_LOADED_TEST_ID} />}
        </View>
        <NextBooking />
        {hasRendered ? (
          <>
            <Newsfeed redirectToLocationSelection={onUniversePress} />
            <SpotlightPrestations onPrestationPress={onUniversePress} />
            <ReassuranceSection />
            {isSignedIn ? <ContactCard /> : null}
          </>
        ) : null}
      </ScrollView>

      <ClosedUniverseNotice isOpen={closedNotice.isOpen} close={closedNotice.close} />
      <PushPermissionRequest isOpen={pushPrompt.isOpen} onClose={pushPrompt.close} />
      <RatingRequest isOpen={ratingPrompt.isOpen} onClose={ratingPrompt.close} />
      {/* The request for a rating opens first. */}
      {hasRendered ? <NpsModal /> : null}
    </>
  );
}
