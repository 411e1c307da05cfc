import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { useEffect, useState } from 'react';
import { useAppSelector } from '@/data/store/store';
import { newUserTrigger } from '@/integrations/push/pushService';
import { checkTrackingStatus } from '@/integrations/tracking/identity';
import type { MainTabsParams } from '@/navigation/params';

/** What the home screen does by itself when it appears, in this order. */
export const useHomeEffects = (onUniversePress: (universeRef: UniverseReference) => void) => {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  // Whoever signs out later is no newcomer.
  const [wasSignedIn] = useState(isSignedIn);
  const navigation = useNavigation<BottomTabNavigationProp<MainTabsParams, 'Home'>>();
  const { universe } = useRoute<RouteProp<MainTabsParams, 'Home'>>().params ?? {};

  useEffect(() => {
    if (!wasSignedIn) newUserTrigger();
  }, [wasSignedIn]);

  useEffect(() => {
    if (!universe) return;
    // Cleared first, so that each link starts one booking.
    navigation.setParams({ universe: undefined });
    onUniversePress(universe);
  }, [universe, navigation, onUniversePress]);

  useEffect(() => {
    checkTrackingStatus();
  }, []);
};
