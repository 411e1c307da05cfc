/*
 * Content of the new card option: a line with a lock, the security text and the accepted brands,
 * then the card field. It holds no state; what the customer types goes straight from `CardForm` to
 * the parent through `onChange`.
 */
import { translate } from '@tolvik/common/texts/translate';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { CardForm, type CardFormProps } from './CardForm';
import { ACCEPTED_BRANDS } from './cardIcons';

const t = translate('screens.payment');

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 5, marginTop: 10 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  brand: { width: 30, height: 20 },
});

/**
 * The brands follow the key order of `ACCEPTED_BRANDS`, and each key doubles as the picture's
 * alternative text. On a narrow screen they wrap below the security text.
 */
export const NewCardContentBlock = ({ onChange }: CardFormProps) => (
  <>
    <View style={styles.line}>
      <View style={styles.group}>
        <Icon name="lock" size={12} color={colors.success100} />
        <Text.XSBold color={colors.success100}>{t('.secured')}</Text.XSBold>
      </View>
      <View style={styles.group}>
        {Object.entries(ACCEPTED_BRANDS).map(([brand, picture]) => (
          <Image key={brand} source={picture} alt={brand} resizeMode="contain" style={styles.brand} />
        ))}
      </View>
    </View>
    <CardForm onChange={onChange} />
  </>
);
