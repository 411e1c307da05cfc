/*
 * Draws one category as a list item with its picture, its title and a counter for the persons. The
 * row only uses the reference and the title itself; the count and both callbacks travel through
 * the rest props to PersonsCounter.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { catalog } from '@/ui/images/catalog';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { Text } from '@/ui/typography/Text';
import { PersonsCounter } from './PersonsCounter';

export const IMAGE_SIZE = 60;
const TITLE_MIN_WIDTH = 100;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', paddingVertical: 10 },
  picture: { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: 8 },
  title: { paddingHorizontal: 15 },
});

type CategoryRowProps = {
  reference: string;
  title: string;
  count: number;
  /**
   * Keep both callbacks stable between renders: `memo` compares props by identity, so a new
   * function renders the row again.
   */
  onAdd: (reference: string) => void;
  onRemove: (reference: string) => void;
};

export const CategoryRow = memo(function CategoryRow({ reference, title, ...counter }: CategoryRowProps) {
  return (
    <View role="listitem" style={styles.row}>
      <Image source={catalog.categories[reference]} style={styles.picture} />
      <Text.MDBold style={[styles.title, useColumnStyle(TITLE_MIN_WIDTH)]}>{title}</Text.MDBold>
      <PersonsCounter {...counter} reference={reference} title={title} />
    </View>
  );
});
