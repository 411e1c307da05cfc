/*
 * Loads one article by the id in the route and renders its parts in a scroll view. The query state
 * picks the output: an alert on failure, a loader while idle or loading, and otherwise the parts.
 * The buttons in the article share one handler, which tracks the press and then runs the
 * `redirect` from the route.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Slice, usePrismicAppNewsfeedArticle } from '@/features/home/cms/newsfeedQueries';
import { PrismicRichText } from '@/features/home/cms/richText/PrismicRichText';
import { trackNewsfeedButton } from '@/integrations/tracking/events/home';
import { useMainStackRoute } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';

const BUTTON_VARIANTS = ['primary', 'secondary', 'black'] as const;

const styles = StyleSheet.create({
  loader: { marginVertical: 30 },
  error: { marginTop: 30, marginHorizontal: 20 },
  article: { paddingHorizontal: 20 },
  button: { alignItems: 'center', marginVertical: 20 },
});

/** Renders nothing for a type that this version of the app does not support. */
function PrismicSlice({ element, onPress }: { element: Slice; onPress: () => void }) {
  // `primary` is optional, and without the empty object a part that lacks it would make the
  // destructuring throw.
  const { rich_text, label, type } = element.primary ?? {};
  if (element.slice_type === 'slice_rich_text') return <PrismicRichText richText={rich_text} />;
  if (element.slice_type !== 'newsfeed_cta') return null;
  // An unknown type gives undefined here, which leaves the choice of variant to `Button`.
  const variant = BUTTON_VARIANTS.find((known) => known === type);
  return (
    <View style={styles.button}>
      <Button size="lg" variant={variant} onPress={onPress}>
        {label}
      </Button>
    </View>
  );
}

/** The full article that a news card opens. */
export function NewsfeedArticle() {
  const { id = '', redirect } = useMainStackRoute<'NewsfeedArticle'>().params ?? {};
  const { bottom } = useSafeAreaInsets();
  const { state, document, error } = usePrismicAppNewsfeedArticle(id);

  if (state === 'failed') return <Alert type="error" content={error.message} style={styles.error} />;
  // Covers both 'idle' and 'loading'. Below this line TypeScript knows that `document` is present.
  if (state !== 'loaded')
    return (
      <View style={styles.loader}>
        <ScreenLoader />
      </View>
    );

  const press = () => {
    trackNewsfeedButton({ screen: 'Home', eventType: 'ArticleButtonClick', newsfeedId: id });
    // Without a `redirect`, a press is tracked and nothing else happens.
    redirect?.();
  };
  return (
    <ScrollView contentContainerStyle={[styles.article, { paddingBottom: bottom }]}>
      {document.data?.body?.map((slice, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts of an article have no id.
        <PrismicSlice key={index} element={slice} onPress={press} />
      ))}
    </ScrollView>
  );
}
