import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePrismicAppNewsfeedArticle } from '@/features/home/cms/newsfeedQueries';
import { PrismicSlice } from '@/features/home/cms/PrismicSlice';
import { trackNewsfeedButton } from '@/integrations/tracking/events/home';
import { useMainStackRoute } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { Alert } from '@/ui/alerts/Alert';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { CallToAction } from './CallToAction';

const styles = StyleSheet.create({
  loader: { marginVertical: 30 },
  error: { marginTop: 30, marginHorizontal: 20 },
  article: { paddingHorizontal: 20 },
});

/** The full article that a news card opens. */
export function NewsfeedArticle() {
  const { id = '', redirect } = useMainStackRoute<'NewsfeedArticle'>().params ?? {};
  const { bottom } = useSafeAreaInsets();
  const { state, document, error } = usePrismicAppNewsfeedArticle(id);

  if (state === 'failed') return <Alert type="error" content={error.message} style={styles.error} />;
  if (state !== 'loaded')
    return (
      <View style={styles.loader}>
        <ScreenLoader />
      </View>
    );

  const press = () => {
    trackNewsfeedButton({ screen: SCREENS.HOME, eventType: 'ArticleButtonClick', newsfeedId: id });
    redirect?.();
  };
  return (
    <ScrollView contentContainerStyle={[styles.article, { paddingBottom: bottom }]}>
      {document.data?.body?.map((slice, index) =>
        slice.slice_type === 'newsfeed_cta' ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts of an article have no id.
          <CallToAction key={index} {...slice.primary} onPress={press} />
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts of an article have no id.
          <PrismicSlice key={index} element={slice} />
        ),
      )}
    </ScrollView>
  );
}
