import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Preview } from '@/features/home/cms/newsfeedQueries';
import { PrismicImage } from '@/features/home/cms/PrismicImage';
import { PrismicRichText } from '@/features/home/cms/richText/PrismicRichText';
import { trackNewsfeedButton } from '@/integrations/tracking/events/home';
import { useMainStackNavigation } from '@/navigation/hooks';
import { ActionCard } from '@/ui/cards/ActionCard';
import { colors } from '@/ui/tokens/colors';

const styles = StyleSheet.create({
  picture: { width: '100%', height: 220, backgroundColor: colors.ink10 },
  title: { marginTop: 20, marginHorizontal: 20, marginBottom: 10 },
  // Each paragraph has a vertical margin of 10 of its own.
  paragraph: { marginHorizontal: 20, marginBottom: 10 },
});

type PreviewCardProps = {
  id: string;
  preview?: Preview;
  action?: string | null;
  universe: UniverseReference;
  redirectToLocationSelection: (universeRef: UniverseReference) => void;
  style?: StyleProp<ViewStyle>;
};

export function PreviewCard({
  id,
  preview = {},
  action,
  universe,
  redirectToLocationSelection,
  style,
}: PreviewCardProps) {
  const navigation = useMainStackNavigation();
  const { image, title, paragraph, button_label } = preview;
  const press = () => {
    const redirect = () => redirectToLocationSelection(universe);
    if (action === 'article') navigation.navigate('NewsfeedArticle', { id, redirect });
    else redirect();
    trackNewsfeedButton({ screen: 'Home', eventType: 'PreviewButtonClick', newsfeedId: id });
  };
  return (
    <ActionCard buttons={button_label ? [{ children: button_label, onPress: press }] : []} style={style}>
      {image ? <PrismicImage image={image} style={styles.picture} /> : null}
      {title ? (
        <View style={styles.title}>
          <PrismicRichText richText={title} centered />
        </View>
      ) : null}
      {paragraph ? (
        <View style={styles.paragraph}>
          <PrismicRichText richText={paragraph} centered />
        </View>
      ) : null}
    </ActionCard>
  );
}
