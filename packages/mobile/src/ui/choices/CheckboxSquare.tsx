import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';

export const BOX_SIZE = 30;
export const BOX_RADIUS = 8;

const styles = StyleSheet.create({
  box: {
    width: BOX_SIZE,
    height: BOX_SIZE,
    borderRadius: BOX_RADIUS,
    backgroundColor: colors.white100,
    borderColor: colors.ink50,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: { borderWidth: 0 },
  fill: { borderRadius: BOX_RADIUS, alignItems: 'center', justifyContent: 'center' },
});

/** Draws a checkbox. The component around it handles presses. */
export const CheckboxSquare = ({ checked }: { checked: boolean }) => (
  <View style={[styles.box, checked && styles.ticked]} testID="checkbox-square">
    {checked ? (
      <Gradient shouldFill style={styles.fill}>
        <Icon name="yes" size={20} color={colors.white100} />
      </Gradient>
    ) : null}
  </View>
);
