/*
 * Takes a query and shows its state: a failure, a loader, or a list that can be pulled to refresh.
 * An error also offers a retry through `handleApiError`, which gets the `refetch` of the query. An
 * empty result isn't an error: the list then shows a title and a button that leads to the home
 * tab. The scope selects the texts, so both lists need the same keys under their prefix.
 */
import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent } from 'react';
import { FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import { handleApiError } from '@/integrations/alerts/handleApiError';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Button } from '@/ui/buttons/Button';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { colors } from '@/ui/tokens/colors';
import { Title } from '@/ui/typography/Title';
import { Failure } from '../Failure';

type PreviewListProps = {
  /**
   * Only the parts of a query result that are used here, so either bookings query fits.
   */
  query: { data?: BookingPreviewItem[]; error: Error | null; refetch: () => void };
  /** The prefix of the text keys. */
  scope: 'screens.bookings_list' | 'screens.bookings_history';
  /**
   * Set on the failure as well as on the list, but not on the loader.
   */
  testID: string;
  renderItem: ListRenderItem<BookingPreviewItem>;
};

/**
 * `flexGrow` lets short content fill the height, which the empty state needs in order to be
 * centered.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, paddingBottom: 20 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
});

type EmptyListProps = { title: string; link: string; onPressLink: () => void };

const EmptyList = ({ title, link, onPressLink }: EmptyListProps) => (
  <View style={styles.empty}>
    <Title.MD centered>{title}</Title.MD>
    <Button size="lg" onPress={onPressLink}>
      {link}
    </Button>
  </View>
);

/** The common parts of both lists of bookings. */
export const PreviewList = ({ query, scope, testID, renderItem }: PreviewListProps) => {
  const navigation = useMainStackNavigation();
  const t = translate(scope);
  const { data, error, refetch } = query;

  // An effect event sees the latest `refetch` and `navigation` without making them dependencies of
  // the effect, where a new function could repeat the alert for the same error.
  const offerRetry = useEffectEvent(() => {
    // A list in the background still renders its failure, but opens no alert over another screen.
    // The focus is read once, when the error arrives.
    if (navigation.isFocused()) handleApiError(refetch);
  });
  // Runs again only for a different error value, so further renders with the same one don't ask
  // twice.
  useEffect(() => {
    if (error) offerRetry();
  }, [error]);

  // The error comes before the data, so bookings loaded earlier are hidden while the query has an
  // error.
  if (error) return <Failure error={error} testID={testID} />;
  // An empty array is truthy and goes on to the list, which then renders `ListEmptyComponent`;
  // only missing data shows the loader.
  if (!data) return <ScreenLoader label={t('.loading')} />;
  return (
    <FlatList
      data={data}
      keyExtractor={({ public_id }) => public_id}
      renderItem={renderItem}
      ListEmptyComponent={
        <EmptyList
          title={t('.empty_list_title')}
          link={t('.empty_list_text')}
          onPressLink={() => navigation.navigate('MainTabs', { screen: 'Home' })}
        />
      }
      refreshing={false}
      onRefresh={refetch}
      style={styles.screen}
      contentContainerStyle={styles.content}
      testID={testID}
    />
  );
};
