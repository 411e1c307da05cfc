import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { useEffect, useState } from 'react';
import { useAppSelector } from '@/data/store/store';
import { newUserTrigger } from '@/integrations/push/pushService';
import { checkTrackingStatus } from '@/integrations/tracking/identity';
import type { MainTabsParams } from '@/navigation/params';

/** What the home screen does on mount, in this order. Also starts the booking that a deep link asks for. */
export const useHomeEffects = (onUniversePress: (universeRef: UniverseReference) => void) => {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  // Read only once: a customer who signs out later is not a new user.
  const [wasSignedIn] = useState(isSignedIn);
  const navigation = useNavigation<BottomTabNavigationProp<MainTabsParams, 'Home'>>();
  const { universe } = useRoute<RouteProp<MainTabsParams, 'Home'>>().params ?? {};

  useEffect(() => {
    if (!wasSignedIn) newUserTrigger();
  }, [wasSignedIn]);

  useEffect(() => {
    if (!universe) return;
    // Cleared first, so that each deep link starts only one booking.
    navigation.setParams({ universe: undefined });
    onUniversePress(universe);
  }, [universe, navigation, onUniversePress]);

  useEffect(() => {
    checkTrackingStatus();
  }, []);
};
