import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { NOOPTRUE } from '@/core/config/noop';
import { onBackButton } from './onBackButton';

/** Keeps the customer on this screen when they press Android's back button. */
export const useIgnoreBackButton = () => useFocusEffect(useCallback(() => onBackButton(NOOPTRUE), []));
