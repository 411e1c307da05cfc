/*
 * Gives the status details a common frame: a titled screen, the children 20 points apart, and an
 * info alert after them. The paragraph component for those children is here too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { Text } from '@/ui/typography/Text';

/**
 * Also used by the failure and the empty view of the screen, so finding it means that loading has
 * ended, not that advice is visible.
 */
export const STATUS_DETAILS_LOADED_TEST_ID = 'booking-status-details-data-loaded';

const styles = StyleSheet.create({
  content: { gap: 20, paddingBottom: 20 },
  paragraph: { gap: 5 },
});

export const Paragraph = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.paragraph}>
    <Text.MDBold role="heading">{title}</Text.MDBold>
    <Text>{text}</Text>
  </View>
);

type StatusDetailsLayoutProps = { title: string; children: ReactNode; alert: string };

/** Several paragraphs, followed by an alert about the payment. */
export const StatusDetailsLayout = ({ title, children, alert }: StatusDetailsLayoutProps) => (
  <ScreenLayout title={title} testID={STATUS_DETAILS_LOADED_TEST_ID}>
    <View style={styles.content}>
      {children}
      <Alert type="info" content={alert} />
    </View>
  </ScreenLayout>
);
