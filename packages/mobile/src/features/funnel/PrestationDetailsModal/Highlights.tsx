/*
 * Shows the labels from getHighlights in a wrapping row, then the subtitle, then a separator that
 * sets them off from what follows.
 */
import type { Prestation } from '@tolvik/common/catalogue/types';
import { StyleSheet, View } from 'react-native';
import { Label } from '@/ui/cards/Label';
import { Separator } from '@/ui/cards/Separator';
import { Text } from '@/ui/typography/Text';
import { getHighlights } from '../getHighlights';

const styles = StyleSheet.create({
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  subtitle: { marginTop: 10 },
  separator: { marginVertical: 20 },
});

/** Labels and subtitle that set the service apart from others. */
export function Highlights({ prestation }: { prestation: Prestation }) {
  const labels = getHighlights(prestation);
  // Returning early also drops the separator, which would otherwise stand alone with its 20-point
  // margins. A subtitle without labels still renders, but without its top margin.
  if (labels.length === 0 && !prestation.subtitle) return null;
  return (
    <>
      <View style={styles.labels}>
        {labels.map((label) => (
          <Label key={label} backgroundColor="yellow100" size="xs">
            {label}
          </Label>
        ))}
      </View>
      {prestation.subtitle ? (
        <Text style={labels.length > 0 && styles.subtitle}>{prestation.subtitle}</Text>
      ) : null}
      <Separator style={styles.separator} />
    </>
  );
}
