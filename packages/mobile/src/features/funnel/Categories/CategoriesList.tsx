/*
 * Renders one row per category with its picture, title and counter, and a separator between rows.
 * The parent passes the whole basket content, from which the list works out one number per row.
 * Presses travel back through onAdd and onRemove with the reference of the category.
 */
import { getCategoryCount } from '@tolvik/common/catalogue/basketContent';
import type { BasketContent, UniverseCategory } from '@tolvik/common/catalogue/types';
import { Fragment, memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ListItemSeparator } from '@/ui/cards/Separator';
import { catalog } from '@/ui/images/catalog';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { BASKET_PREVIEW_HEIGHT } from '@/ui/tokens/styles';
import { Text } from '@/ui/typography/Text';
import { PersonsCounter } from './PersonsCounter';

const IMAGE_SIZE = 60;
const TITLE_MIN_WIDTH = 100;

/**
 * The bottom margin leaves the height of the basket preview free below the last row. A row wraps
 * if its parts don't fit beside each other, for instance with a large font.
 */
const styles = StyleSheet.create({
  list: { marginBottom: BASKET_PREVIEW_HEIGHT },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', paddingVertical: 10 },
  picture: { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: 8 },
  title: { paddingHorizontal: 15 },
});

type CategoryRowProps = {
  reference: string;
  title: string;
  count: number;
  onAdd: (reference: string) => void;
  onRemove: (reference: string) => void;
};

/**
 * Memoized on plain values: if one count goes from 1 to 2, the other rows needn't render again,
 * provided that onAdd and onRemove keep their identity. The rest props carry count, onAdd and
 * onRemove to the counter.
 */
const CategoryRow = memo(function CategoryRow({ reference, title, ...counter }: CategoryRowProps) {
  return (
    <View role="listitem" style={styles.row}>
      <Image source={catalog.categories[reference]} style={styles.picture} />
      <Text.MDBold style={[styles.title, useColumnStyle(TITLE_MIN_WIDTH)]}>{title}</Text.MDBold>
      <PersonsCounter {...counter} reference={reference} title={title} />
    </View>
  );
});

type CategoriesListProps = {
  basketContent: BasketContent;
  categories: UniverseCategory[];
  onAdd: (reference: string) => void;
  onRemove: (reference: string) => void;
};

/**
 * The key sits on a Fragment because a row and its separator form one item. The first row has no
 * separator, so three categories get two.
 */
export const CategoriesList = ({ basketContent, categories, onAdd, onRemove }: CategoriesListProps) => (
  <View role="list" style={styles.list}>
    {categories.map(({ reference, funnel_title }, index) => (
      <Fragment key={reference}>
        {index > 0 ? <ListItemSeparator /> : null}
        <CategoryRow
          reference={reference}
          title={funnel_title}
          count={getCategoryCount(basketContent, reference)}
          onAdd={onAdd}
          onRemove={onRemove}
        />
      </Fragment>
    ))}
  </View>
);
