import { getCategoryCount } from '@tolvik/common/catalogue/basketContent';
import type { BasketContent, UniverseCategory } from '@tolvik/common/catalogue/types';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListItemSeparator } from '@/ui/layout/ListItemSeparator';
import { BASKET_PREVIEW_HEIGHT } from '@/ui/tokens/styles';
import { CategoryRow } from './CategoryRow';

const styles = StyleSheet.create({ list: { marginBottom: BASKET_PREVIEW_HEIGHT } });

type CategoriesListProps = {
  basketContent: BasketContent;
  categories: UniverseCategory[];
  onAdd: (reference: string) => void;
  onRemove: (reference: string) => void;
};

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
