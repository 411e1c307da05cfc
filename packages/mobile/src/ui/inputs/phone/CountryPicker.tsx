import { translate } from '@tolvik/common/texts/translate';
import { memo, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { NativeModal } from '@/ui/modals/NativeModal';
import { colors } from '@/ui/tokens/colors';
import { spaces } from '@/ui/tokens/styles';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { Input } from '../Input';
import {
  type CountryCode,
  filterPhoneCountries,
  getFlag,
  listPhoneCountries,
  type PhoneCountry,
} from './phoneCountries';

type CountryPickerProps = {
  selected: CountryCode;
  onSelect: (code: CountryCode) => void;
  onClose: () => void;
};

const t = translate('components.phone_country_picker');

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spaces.padding,
  },
  title: { flexShrink: 1 },
  filter: { marginHorizontal: spaces.padding },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: spaces.padding,
  },
  name: { flex: 1 },
});

type CountryRowProps = {
  country: PhoneCountry;
  isSelected: boolean;
  onSelect: (code: CountryCode) => void;
};

const CountryRow = memo(function CountryRow({ country, isSelected, onSelect }: CountryRowProps) {
  const { code, name, callingCode } = country;
  const Name = isSelected ? Text.MDBold : Text;
  return (
    <Press
      role="radio"
      aria-checked={isSelected}
      aria-label={`${name} ${callingCode}`}
      feedbackMode="darkBackground"
      onPress={() => onSelect(code)}
      style={styles.row}
    >
      <Text.LG>{getFlag(code)}</Text.LG>
      <Name color={isSelected ? colors.primary100 : undefined} style={styles.name}>
        {name}
      </Name>
      <Text color={colors.ink50}>{callingCode}</Text>
    </Press>
  );
});

export function CountryPicker({ selected, onSelect, onClose }: CountryPickerProps) {
  const [filter, setFilter] = useState('');
  const countries = useMemo(listPhoneCountries, []);

  return (
    <NativeModal
      animationType="slide"
      presentationStyle="pageSheet"
      onRequestClose={onClose}
      aria-label={t('.title')}
    >
      <SafeAreaProvider>
        <SafeAreaView style={styles.page}>
          <View style={styles.header}>
            <Title.SM role="heading" style={styles.title}>
              {t('.title')}
            </Title.SM>
            <IconButton iconName="close" label={t('base.close')} type="secondary" onPress={onClose} />
          </View>
          <Input
            autoComplete="off"
            autoCorrect={false}
            placeholder={t('.filter')}
            value={filter}
            onChangeText={setFilter}
            style={styles.filter}
          />
          <FlatList
            role="radiogroup"
            aria-label={t('.title')}
            data={filterPhoneCountries(countries, filter)}
            keyExtractor={({ code }) => code}
            keyboardShouldPersistTaps="handled"
            automaticallyAdjustKeyboardInsets
            renderItem={({ item }) => (
              <CountryRow country={item} isSelected={item.code === selected} onSelect={onSelect} />
            )}
          />
        </SafeAreaView>
      </SafeAreaProvider>
    </NativeModal>
  );
}
