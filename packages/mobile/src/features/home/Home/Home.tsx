import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useIgnoreBackButton } from '@/navigation/useIgnoreBackButton';
import { colors } from '@/ui/tokens/colors';
import { ClosedUniverseNotice } from './ClosedUniverseNotice';
import { HomeHeader } from './HomeHeader';
import { useArrival } from './useArrival';
import { useUniversePress } from './useUniversePress';

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white100 } });

export function Home() {
  const { onUniversePress, closedNotice } = useUniversePress();
  useArrival(onUniversePress);
  useIgnoreBackButton();

  return (
    <>
      <StatusBar barStyle="dark-content" />
      <ScrollView bounces={false} overScrollMode="never" style={styles.screen}>
        <HomeHeader onUniversePress={onUniversePress} />
        {/* Notifications, for signed-in customers */}
        <View testID="notifications-zone-messages-loaded" />
        {/* Next booking */}
        <View testID="booking-preview-loaded" />
        {/* Newsfeed */}
        {/* Spotlight prestations */}
        {/* Reassurance */}
        {/* Contact, for signed-in customers */}
      </ScrollView>

      <ClosedUniverseNotice isOpen={closedNotice.isOpen} close={closedNotice.close} />
      {/* Push permission */}
      {/* Store rating */}
      {/* Satisfaction survey */}
    </>
  );
}
