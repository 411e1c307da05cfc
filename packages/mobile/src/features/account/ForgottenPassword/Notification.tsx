import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { Press } from '@/ui/buttons/Press';
import { colors } from '@/ui/tokens/colors';
import { spaces } from '@/ui/tokens/styles';
import { StandardText } from '@/ui/typography/StandardText';

type NotificationProps = { message?: string | ErrorTexts; color?: string };

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    // High enough to cover the whole title of the screen.
    minHeight: 45,
    justifyContent: 'center',
    paddingVertical: spaces.padding / 3,
    paddingHorizontal: spaces.padding,
  },
});

/** A banner over the top of its parent. A tap dismisses it. */
export function Notification({ message = '', color = colors.error100 }: NotificationProps) {
  // Compared by reference: each failed request creates a new array, so the same text is shown again.
  const [closed, setClosed] = useState<NotificationProps['message']>();
  const content = closed === message ? '' : getAlertLines(message).join('\n');
  const announcement = useAnnouncement(content, 'assertive');
  if (!content) return null;
  return (
    <Press
      role="alert"
      {...announcement}
      feedbackMode="reduceOpacity"
      onPress={() => setClosed(message)}
      style={[styles.banner, { backgroundColor: color }]}
    >
      <StandardText centered color={colors.white100} fontSize={13}>
        {content}
      </StandardText>
    </Press>
  );
}
