import { removeBoldMarks } from '@tolvik/common/format/text';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { useIsScreenFocused } from '@/ui/modals/useIsScreenFocused';

/** VoiceOver drops what is announced while a screen or a dialog opens or closes. */
export const ANNOUNCEMENT_DELAY_MS = 1000;

/**
 * Lets screen readers read the message once when it appears or changes. Pass an empty text while it is hidden. If the
 * message contains a countdown, pass a key: phones then read it again only when the key changes.
 * Returns the props that browsers need on the element that shows it. Phones get an announcement instead: iOS has no
 * live regions, and on Android, React Native often flattens them, which leaves their texts outside.
 */
export const useAnnouncement = (
  message: string,
  urgency: 'polite' | 'assertive' = 'polite',
  key = message,
) => {
  const isScreenFocused = useIsScreenFocused();
  const announced = useRef('');

  const announce = useEffectEvent(() => {
    announced.current = key;
    // Without the queue, the last of several messages would interrupt the others.
    AccessibilityInfo.announceForAccessibilityWithOptions(removeBoldMarks(message), { queue: true });
  });

  const shownKey = message && key;
  useEffect(() => {
    if (!shownKey) announced.current = '';
    if (Platform.OS === 'web' || !isScreenFocused || shownKey === announced.current) return;
    const timer = setTimeout(() => announce(), ANNOUNCEMENT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [shownKey, isScreenFocused]);

  return Platform.OS === 'web' ? { 'aria-live': urgency } : undefined;
};
