/*
 * Shows the number of persons between a minus and a plus button, with the unit below. The parent
 * owns the count: a press only reports the reference, and the new number comes back as a prop. One
 * animated value, derived from that count, moves and fades the minus button, the number and the
 * unit together. A local flag keeps the screen reader announcement empty until the first press.
 */
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { useTimingAnimation } from '@/ui/animation/useTimingAnimation';
import { IconButton } from '@/ui/buttons/IconButton';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const t = translate('screens.categories');

const ANIMATION_DURATION = 200;
const BUTTON_SIZE = 30;
/**
 * The plus button is disabled from this count on, which applies to each counter separately.
 */
const MAX_PERSONS = 5;
/**
 * The label keeps this height at 0 persons too, when it has no text, so the row doesn't jump.
 */
const LABEL_HEIGHT = 15;
const EASING = Easing.inOut(Easing.cubic);

const styles = StyleSheet.create({
  // As high as the label below the buttons, so that the buttons stay in the middle of the row.
  column: { alignItems: 'flex-end', marginLeft: 'auto', paddingTop: LABEL_HEIGHT },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  decrease: { flexDirection: 'row', alignItems: 'center' },
  count: { minWidth: 14, marginHorizontal: 10 },
  label: { minHeight: LABEL_HEIGHT },
});

type PersonsCounterProps = {
  reference: string;
  title: string;
  count: number;
  onAdd: (reference: string) => void;
  onRemove: (reference: string) => void;
};

/** The minus button slides out from under the plus button when the first person is added. */
export function PersonsCounter({ reference, title, count, onAdd, onRemove }: PersonsCounterProps) {
  // Either 0 or 1 for counts from 0 up, so the animation only has a new target between nobody and
  // the first person. Going from 1 to 2 leaves it at 1.
  const shown = Math.min(count, 1);
  const opacity = useTimingAnimation(shown, { from: shown, duration: ANIMATION_DURATION, easing: EASING });
  // At 0 the group is transparent and 30 to the right, at 0.5 it is 15 away, and at 1 it is in
  // place.
  const translateX = opacity.interpolate({ inputRange: [0, 1], outputRange: [BUTTON_SIZE, 0] });
  const slideStyle = { opacity, transform: [{ translateX }] };
  // Only exactly 1 takes the singular.
  const unit = t(count === 1 ? 'base.person' : 'base.people');
  // Never goes back to false, so the count the row opens with stays silent and later ones are
  // announced.
  const [isChanged, setIsChanged] = useState(false);
  const announcement = useAnnouncement(isChanged ? `${count} ${unit}` : '');
  const change = (callback: typeof onAdd) => () => {
    setIsChanged(true);
    callback(reference);
  };
  return (
    <View style={styles.column}>
      <View style={styles.buttons}>
        <Animated.View style={[styles.decrease, slideStyle]}>
          <IconButton
            iconName="less"
            type="secondary"
            size={BUTTON_SIZE}
            isDisabled={count === 0}
            label={t('.decrease', { title })}
            onPress={change(onRemove)}
          />
          <Title {...announcement} centered style={styles.count}>
            {count || ''}
          </Title>
        </Animated.View>
        <IconButton
          iconName="more"
          size={BUTTON_SIZE}
          isDisabled={count >= MAX_PERSONS}
          label={t('.increase', { title })}
          onPress={change(onAdd)}
        />
      </View>
      <Animated.View style={[styles.label, slideStyle]}>
        {count > 0 ? <Text.XS color={colors.ink50}>{unit}</Text.XS> : null}
      </Animated.View>
    </View>
  );
}
