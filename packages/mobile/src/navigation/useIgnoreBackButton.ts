import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';
import { isAndroid } from '@/data/config/device';
import { NOOPTRUE } from '@/data/config/noop';

/** Keeps the customer on this screen when they press Android's back button. */
export const useIgnoreBackButton = () =>
  useFocusEffect(
    useCallback(() => {
      if (!isAndroid()) return;
      const { remove } = BackHandler.addEventListener('hardwareBackPress', NOOPTRUE);
      return remove;
    }, []),
  );
