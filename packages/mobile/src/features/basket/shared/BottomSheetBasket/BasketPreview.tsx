import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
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
    height: BASKET_PREVIEW_HEIGHT,
    backgroundColor: colors.background,
    columnGap: 10,
  },
  summary: { flex: 1, height: '100%', justifyContent: 'center' },
});

/** The price in one row with the button to the next step. */
export const BasketPreview = memo(function BasketPreview({
  buttonTitle,
  isNextDisabled,
  isNextLoading,
  onNext,
  onPreviewPress,
}: NextButtonProps & { onPreviewPress?: () => void }) {
  const marginBottom = useBottomMargin();
  return (
    <View style={[styles.row, { marginBottom }]}>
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
