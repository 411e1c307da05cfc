/*
 * Draws one frequency as a radio card, with a badge on the weekly one. The name selects the texts
 * and the badge, while the value is what the card reports when pressed.
 */
import type { FrequencyChoice } from '@tolvik/common/catalogue/recurrences';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Label } from '@/ui/cards/Label';
import { SelectableCard, SelectableCardText } from '@/ui/choices/SelectableCard';

const t = translate('screens.cleaning_frequency');

type RecurrenceSelectableCardProps = {
  /**
   * Part of the translation key below, so a new name also needs its own `.options` title.
   */
  recurrence: FrequencyChoice['name'];
  /** Sessions a week. */
  value: number;
  isSelected: boolean;
  onChange: (value: number) => void;
};

const styles = StyleSheet.create({ popular: { marginLeft: 10, alignSelf: 'center' } });

export function RecurrenceSelectableCard({
  recurrence,
  value,
  isSelected,
  onChange,
}: RecurrenceSelectableCardProps) {
  const title = t(`.options.${recurrence}.title`);
  // Screen readers get the title alone as the label, without the badge.
  return (
    <SelectableCard
      value={value}
      isSelected={isSelected}
      onPress={onChange}
      hasFullWidth
      accessibilityLabel={title}
      accessibilityRole="radio"
    >
      <SelectableCardText text={title} />
      {recurrence === 'weekly' ? (
        <Label size="xs" backgroundColor="yellow100" style={styles.popular}>
          {t('base.popular')}
        </Label>
      ) : null}
    </SelectableCard>
  );
}
