import { StackActions, useNavigation } from '@react-navigation/native';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { useCallback } from 'react';
import { useAppDispatch } from '@/data/store/store';
import type { MainStackNavigation } from '@/navigation/hooks';
import { useModalObject } from '@/ui/modals/useModalObject';
import { startBooking } from './startBooking';

/** Starts a booking in the pressed universe, or opens a notice if the universe is closed. */
export const useUniversePress = () => {
  const dispatch = useAppDispatch();
  // Not `useMainStackNavigation`: the press may come from an article on top of the home screen.
  const navigation = useNavigation<MainStackNavigation>();
  const closedNotice = useModalObject();
  const { open } = closedNotice;

  const onUniversePress = useCallback(
    (universeRef: UniverseReference) => {
      const outcome = dispatch(startBooking(universeRef));
      if (outcome === 'closed') {
        // The notice is part of the home screen.
        if (!navigation.isFocused())
          navigation.dispatch(StackActions.popTo('MainTabs', undefined, { merge: true }));
        open();
      }
      if (outcome === 'started') navigation.navigate('LocationSelection');
    },
    [dispatch, navigation, open],
  );
  return { onUniversePress, closedNotice };
};
