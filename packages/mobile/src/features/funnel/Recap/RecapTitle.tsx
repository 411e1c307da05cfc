/*
 * Renders the heading row of the summary: the square picture of the booked universe, then the
 * title.
 */
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/ui/images/images';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';

type RecapTitleProps = { universeReference: UniverseReference; title: string };

/**
 * The picture keeps its 80 by 80 size, and `flex: 1` offers the title the rest of the row's width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 10 },
  picture: { width: 80, height: 80, borderRadius: 8 },
  title: { flex: 1, paddingRight: 0 },
});

export const RecapTitle = ({ universeReference, title }: RecapTitleProps) => (
  <View style={styles.row}>
    <Image source={images.universeSquare[universeReference]} style={styles.picture} />
    <DescriptionHeader title={title} style={styles.title} />
  </View>
);
