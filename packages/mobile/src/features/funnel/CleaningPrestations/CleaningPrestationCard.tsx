/*
 * Draws one type of cleaning as a selectable card with its picture, title and hourly price, plus
 * the HTML description while it is open. The card keeps no state of its own: a press reports the
 * cleaning through `onPress`, and the parent answers with a new `isOpen`. It is memoized, so cards
 * whose props stay the same, `onPress` included, are not rendered again when the choice moves to
 * another one.
 */
import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { LayoutAnimation, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Label } from '@/ui/cards/Label';
import { SelectableCard, SelectableCardText } from '@/ui/choices/SelectableCard';
import { HtmlText } from '@/ui/html/HtmlText';
import { CloudImage } from '@/ui/images/CloudImage';
import { colors } from '@/ui/tokens/colors';
import { fontMaker } from '@/ui/tokens/fonts';
import { CleaningPricePerHour } from './CleaningPricePerHour';

/**
 * Keys with a leading dot are relative to this scope. The popular label uses a full path, because
 * its text belongs to `screens.prestations`.
 */
const t = translate('screens.cleaning_prestations');

/**
 * Shared by paragraphs and list items. The line height is 1.3 times the font size: 13 × 1.3 =
 * 16.9.
 */
const text = {
  ...fontMaker({ family: 'WorkSans' }),
  color: colors.ink100,
  fontSize: 13,
  lineHeight: 16.9,
  marginVertical: 0,
};

/** Styles for the HTML tags in the description of a cleaning. */
const prestationDescriptionStylesheet = StyleSheet.create({ p: text, li: text, ul: {} });

/**
 * Used for the requested image and for its box on screen, so the two stay in step.
 */
const PICTURE_SIZE = 80;
/** Moves the title below the label, which grows with the text size. */
const LABEL_MARGIN = 12;

/**
 * `isOpen` means selected and expanded at once; a card can't be one without the other.
 */
type CleaningPrestationCardProps = {
  cleaningPrestation: CleaningPrestation;
  isOpen: boolean;
  onPress: (prestation: CleaningPrestation) => void;
  hasOrWantsMembership: boolean;
};

const styles = StyleSheet.create({
  popular: { position: 'absolute', top: 7, right: 7 },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 12, marginRight: 15 },
  texts: { flex: 1, gap: 5 },
  description: { marginTop: 20, marginLeft: 5, alignSelf: 'stretch' },
});

/** One type of cleaning. The selected card expands to show its description. */
export const CleaningPrestationCard = memo(function CleaningPrestationCard({
  cleaningPrestation,
  isOpen,
  onPress,
  hasOrWantsMembership,
}: CleaningPrestationCardProps) {
  const { title, content, image_url, is_popular, pricing } = cleaningPrestation;
  // The label is positioned absolutely and takes up no room, so the row has to make way for it. At
  // a font scale of 1.5 the margin is 12 × 1.5 = 18, and the hook renders the card again when the
  // scale changes.
  const { fontScale } = useWindowDimensions();

  const choose = (prestation: CleaningPrestation) => {
    onPress(prestation);
    // Applies to the next layout change, so it has to be requested in the same handler as the
    // selection, before the new layout is drawn. It is not tied to this card: the one that closes
    // is animated too.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  };

  return (
    <SelectableCard value={cleaningPrestation} onPress={choose} isSelected={isOpen} size="lg" hasFullWidth>
      <View style={[styles.row, is_popular && { marginTop: LABEL_MARGIN * fontScale }]}>
        <CloudImage
          url={image_url}
          cloudImageWidth={PICTURE_SIZE}
          cloudImageHeight={PICTURE_SIZE}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <SelectableCardText size="lg" text={title} />
          <CleaningPricePerHour pricing={pricing} hasOrWantsMembership={hasOrWantsMembership} />
        </View>
      </View>
      {isOpen ? (
        <View style={styles.description}>
          <HtmlText html={content} tagStyles={prestationDescriptionStylesheet} />
        </View>
      ) : null}
      {is_popular ? (
        <Label size="xs" backgroundColor="yellow100" style={styles.popular}>
          {t('screens.prestations.popular_label')}
        </Label>
      ) : null}
    </SelectableCard>
  );
});
