/*
 * Draws one cleaning option as a selectable card with an icon, a title and an extra price per
 * hour. Pressing the card and pressing its information button are separate actions, and both hand
 * the whole option to the parent. The parent also decides whether the card is selected.
 */
import type { PrestationOption } from '@tolvik/common/catalogue/types';
import { formatPricePerHour } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { NOOP } from '@/core/config/noop';
import { IconButton } from '@/ui/buttons/IconButton';
import { SelectableCard, SelectableCardText } from '@/ui/choices/SelectableCard';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.cleaning_options');

/**
 * Sizes both the picture and the box around it, so they can't drift apart.
 */
const ICON_SIZE = 20;

type CleaningOptionCardProps = {
  option: PrestationOption;
  isSelected?: boolean;
  /**
   * For `memo` to save any work, the parent has to pass the same functions and the same option
   * object each time.
   */
  onPress: (option: PrestationOption) => void;
  onDetailsPress: (option: PrestationOption) => void;
};

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  // Keeps its place if the picture can't be loaded.
  icon: { width: ICON_SIZE, height: ICON_SIZE, marginRight: 10 },
  // The price stands next to a short title, and wraps below a long one.
  text: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 5 },
});

export const CleaningOptionCard = memo(function CleaningOptionCard({
  option,
  isSelected = false,
  onPress,
  onDetailsPress,
}: CleaningOptionCardProps) {
  // Only a price above 0 is shown, with a plus sign and a precision of 0. An option that costs
  // nothing extra shows just its title.
  const { title, icon, pricing } = option;
  // A picture that fails to load is ignored through `NOOP`, as the title is enough to choose the
  // option. The information button names the option in its label, so that screen readers can tell
  // the buttons of several cards apart.
  return (
    <SelectableCard
      value={option}
      isSelected={isSelected}
      onPress={onPress}
      hasFullWidth
      button={
        <IconButton
          type="white"
          iconName="information-filled"
          iconSize={15}
          size={17}
          label={t('.details.button_label', { option: title })}
          onPress={() => onDetailsPress(option)}
        />
      }
    >
      <View style={styles.content}>
        <View style={styles.icon}>
          <SvgUri uri={icon} width={ICON_SIZE} height={ICON_SIZE} onError={NOOP} />
        </View>
        <View style={styles.text}>
          <SelectableCardText text={title} />
          {pricing.user_price > 0 ? (
            <Text.MDBold color={colors.ink50}>
              {`+${formatPricePerHour(pricing.user_price, { precision: 0 })}`}
            </Text.MDBold>
          ) : null}
        </View>
      </View>
    </SelectableCard>
  );
});
