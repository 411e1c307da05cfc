import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/ui/buttons/Gradient';
import { getTouchMargin } from '@/ui/buttons/getTouchMargin';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { CheckboxWrapper, type CheckboxWrapperProps } from './CheckboxWrapper';

const BOX_SIZE = 30;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    width: BOX_SIZE,
    height: BOX_SIZE,
    borderRadius: 8,
    backgroundColor: colors.white100,
    borderColor: colors.ink50,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: { borderWidth: 0 },
  fill: { borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', marginLeft: 10 },
});

type CheckboxProps = Omit<CheckboxWrapperProps, 'hitSlop' | 'style'>;

export const Checkbox = ({ checked, label, onPress, children }: CheckboxProps) => (
  <CheckboxWrapper
    checked={checked}
    label={label}
    onPress={onPress}
    hitSlop={getTouchMargin(BOX_SIZE)}
    style={styles.row}
  >
    <View style={[styles.box, checked && styles.ticked]} testID="checkbox-square">
      {checked ? (
        <Gradient shouldFill style={styles.fill}>
          <Icon name="yes" size={20} color={colors.white100} />
        </Gradient>
      ) : null}
    </View>
    {children ? <View style={styles.content}>{children}</View> : null}
  </CheckboxWrapper>
);
