import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { colors } from '@/ui/tokens/colors';
import { spaces } from '@/ui/tokens/styles';
import { Text } from '@/ui/typography/Text';
import { type CountryCode, getFlag, type PhoneCountry } from './phoneCountries';

type CountryRowProps = {
  country: PhoneCountry;
  isSelected: boolean;
  onSelect: (code: CountryCode) => void;
};

const styles = StyleSheet.create({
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

export const CountryRow = memo(function CountryRow({ country, isSelected, onSelect }: CountryRowProps) {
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
