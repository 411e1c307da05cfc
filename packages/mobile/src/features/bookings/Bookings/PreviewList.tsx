import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent } from 'react';
import { FlatList, type ListRenderItem, StyleSheet } from 'react-native';
import { handleApiError } from '@/integrations/alerts/handleApiError';
import { useMainStackNavigation } from '@/navigation/hooks';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { colors } from '@/ui/tokens/colors';
import { Failure } from '../Failure';
import { EmptyList } from './EmptyList';

type PreviewListProps = {
  query: { data?: BookingPreviewItem[]; error: Error | null; refetch: () => void };
  /** The prefix of the text keys. */
  scope: 'screens.bookings_list' | 'screens.bookings_history';
  testID: string;
  renderItem: ListRenderItem<BookingPreviewItem>;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, paddingBottom: 20 },
});

/** The common parts of both lists of bookings. */
export const PreviewList = ({ query, scope, testID, renderItem }: PreviewListProps) => {
  const navigation = useMainStackNavigation();
  const t = translate(scope);
  const { data, error, refetch } = query;

  const offerRetry = useEffectEvent(() => {
    if (navigation.isFocused()) handleApiError(refetch);
  });
  useEffect(() => {
    if (error) offerRetry();
  }, [error]);

  if (error) return <Failure error={error} testID={testID} />;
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
