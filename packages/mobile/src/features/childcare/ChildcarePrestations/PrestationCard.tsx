/*
 * Draws one pressable card for a kind of childcare. The `mode` picks both the illustration and the
 * texts, since the same string is the key in `ILLUSTRATIONS` and part of the translation keys.
 */
import { translate } from '@tolvik/common/texts/translate';
import type { ComponentType } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Text } from '@/ui/typography/Text';
import {
  RecurringChildcareIllustration,
  SharedChildcareIllustration,
  SpotChildcareIllustration,
} from './illustrations';

const t = translate('screens.childcare_prestations');

/**
 * `satisfies` checks that each value is a component but keeps the literal keys, so `mode` accepts
 * just these names. A new entry also needs `.title` and `.explication` texts under its key.
 */
const ILLUSTRATIONS = {
  recurring_childcare: RecurringChildcareIllustration,
  spot_childcare: SpotChildcareIllustration,
  recurring_shared_childcare: SharedChildcareIllustration,
} satisfies Record<string, ComponentType>;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 15 },
  texts: { flex: 1, gap: 5 },
});

type PrestationCardProps = { mode: keyof typeof ILLUSTRATIONS; onSelection: () => void };

export function PrestationCard({ mode, onSelection }: PrestationCardProps) {
  const Illustration = ILLUSTRATIONS[mode];
  // With `spot_childcare` this reads `.spot_childcare.title`.
  const title = t(`.${mode}.title`);
  const explication = t(`.${mode}.explication`);
  return (
    <Card
      // Browsers build the accessible name from the content: a label must not hide part of the visible text.
      accessibilityLabel={Platform.select({ web: undefined, default: title })}
      accessibilityHint={explication}
      onPress={onSelection}
      style={styles.card}
    >
      <Illustration />
      <View style={styles.texts}>
        <Text.MDBold>{title}</Text.MDBold>
        <Text>{explication}</Text>
      </View>
    </Card>
  );
}
