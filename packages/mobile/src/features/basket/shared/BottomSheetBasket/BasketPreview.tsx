import { memo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Press } from '@/ui/buttons/Press';
import { colors } from '@/ui/tokens/colors';
import { BASKET_PREVIEW_HEIGHT } from '@/ui/tokens/styles';
import { BasketSummary } from './BasketSummary';
import { useBottomMargin } from './sheetDimensions';

export type NextButtonProps = {
  buttonTitle: string;
  isNextDisabled: boolean;
  isNextLoading: boolean;
  onNext: () => void;
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: BASKET_PREVIEW_HEIGHT,
    backgroundColor: colors.background,
    columnGap: 10,
  },
  summary: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
});

/** The price in one row with the button to the next step. */
export const BasketPreview = memo(function BasketPreview({
  buttonTitle,
  isNextDisabled,
  isNextLoading,
  onNext,
  onPreviewPress,
  onLayout,
}: NextButtonProps & Pick<ViewProps, 'onLayout'> & { onPreviewPress?: () => void }) {
  const marginBottom = useBottomMargin();
  return (
    <View onLayout={onLayout} style={[styles.row, { marginBottom }]}>
      {onPreviewPress ? (
        <Press role="button" aria-expanded={false} onPress={onPreviewPress} style={styles.summary}>
          <BasketSummary />
        </Press>
      ) : (
        <View style={styles.summary}>
          <BasketSummary />
        </View>
      )}
      <Button size="lg" isDisabled={isNextDisabled} isLoading={isNextLoading} onPress={onNext}>
        {buttonTitle}
      </Button>
    </View>
  );
});
