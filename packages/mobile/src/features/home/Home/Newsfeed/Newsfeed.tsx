import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { usePrismicAppNewsfeedPreviews } from '@/features/home/cms/newsfeedQueries';
import { SectionWithScroll } from '@/features/home/Home/SectionWithScroll';
import { ErrorBoundary } from '@/ui/layout/ErrorBoundary';
import { PreviewCard } from './PreviewCard';

const t = translate('screens.home.newsfeed');

const styles = StyleSheet.create({
  row: { marginBottom: 40 },
  card: { width: 300 },
  withGap: { marginRight: 15 },
});

type NewsfeedProps = { redirectToLocationSelection: (universeRef: UniverseReference) => void };

/** A row of news from the CMS. Hidden if there are none. */
export function Newsfeed({ redirectToLocationSelection }: NewsfeedProps) {
  const { document: previews = [] } = usePrismicAppNewsfeedPreviews();
  if (previews.length === 0) return null;
  return (
    <SectionWithScroll title={t('.title')} style={styles.row}>
      {previews.map(({ id, data }, index) => (
        // An article with invalid content is left out.
        <ErrorBoundary key={id}>
          <PreviewCard
            id={id}
            preview={data.preview[0]}
            action={data.action}
            universe={data.universe}
            redirectToLocationSelection={redirectToLocationSelection}
            style={[styles.card, index < previews.length - 1 && styles.withGap]}
          />
        </ErrorBoundary>
      ))}
    </SectionWithScroll>
  );
}
