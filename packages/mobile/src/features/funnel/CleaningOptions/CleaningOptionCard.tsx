import type { PrestationOption } from '@tolvik/common/catalogue/types';
import { formatPricePerHour } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { SelectableCard } from '@/ui/choices/SelectableCard';
import { SelectableCardText } from '@/ui/choices/SelectableCardText';
import { VectorPicture } from '@/ui/images/VectorPicture';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.cleaning_options');

const ICON_SIZE = 20;
const BUTTON_SIZE = 17;
const MARGIN = 20;

type CleaningOptionCardProps = {
  option: PrestationOption;
  isSelected?: boolean;
  onPress: (option: PrestationOption) => void;
  onDetailsPress: (option: PrestationOption) => void;
};

const styles = StyleSheet.create({
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    // Clear of the button, which floats over the card.
    marginRight: BUTTON_SIZE + MARGIN,
  },
  icon: { marginRight: 10 },
  title: { flexShrink: 1 },
  price: { marginLeft: 5, flexShrink: 0 },
  details: { position: 'absolute', right: MARGIN, top: 0, bottom: 0, justifyContent: 'center' },
});

/** The details have a button of their own beside the card, not in it: screen readers reach both. */
export const CleaningOptionCard = memo(function CleaningOptionCard({
  option,
  isSelected = false,
  onPress,
  onDetailsPress,
}: CleaningOptionCardProps) {
  const { title, icon, pricing } = option;
  return (
    <View>
      <SelectableCard value={option} isSelected={isSelected} onPress={onPress} hasFullWidth>
        <View style={styles.content}>
          <View style={styles.icon}>
            <VectorPicture url={icon} size={ICON_SIZE} alt={title} />
          </View>
          <View style={styles.title}>
            <SelectableCardText text={title} />
          </View>
          {pricing.user_price > 0 ? (
            <Text.MDBold color={colors.ink50} style={styles.price}>
              {`+${formatPricePerHour(pricing.user_price, { precision: 0 })}`}
            </Text.MDBold>
          ) : null}
        </View>
      </SelectableCard>
      <View pointerEvents="box-none" style={styles.details}>
        <IconButton
          type="white"
          iconName="information-filled"
          iconSize={15}
          size={BUTTON_SIZE}
          label={t('.details.button_label', { option: title })}
          onPress={() => onDetailsPress(option)}
        />
      </View>
    </View>
  );
});
