import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';
import { isAndroid } from '@/core/config/device';
import { NOOPTRUE } from '@/core/config/noop';

/**
 * Listens to Android's back button, and returns a function that stops it. The latest listener is called first, and
 * returns true if it has handled the press. Does nothing elsewhere: browsers would log an error.
 */
export const onBackButton = (listener: () => boolean) =>
  isAndroid() ? BackHandler.addEventListener('hardwareBackPress', listener).remove : undefined;

/** Keeps the customer on this screen when they press Android's back button. */
export const useIgnoreBackButton = () => useFocusEffect(useCallback(() => onBackButton(NOOPTRUE), []));
