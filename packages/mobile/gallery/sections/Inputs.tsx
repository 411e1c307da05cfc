import { type DateTime, localDateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { View } from 'react-native';
import { AddressDetails } from '@/ui/inputs/AddressDetails';
import { DateTimePickerInput } from '@/ui/inputs/date/DateTimePickerInput';
import { Email } from '@/ui/inputs/Email';
import { FirstName } from '@/ui/inputs/FirstName';
import { Form } from '@/ui/inputs/Form';
import { Input } from '@/ui/inputs/Input';
import { Password } from '@/ui/inputs/Password';
import { PromoCode } from '@/ui/inputs/PromoCode';
import { InputPhone } from '@/ui/inputs/phone/InputPhone';
import type { CountryCode } from '@/ui/inputs/phone/phoneCountries';
import { Select } from '@/ui/inputs/Select';
import { Textarea } from '@/ui/inputs/Textarea';
import { colors } from '@/ui/tokens/colors';

const t = translate('screens.pause_recurrence_confirmation.textarea');

const LONG_ERROR =
  "L'adresse email est invalide, merci de la modifier pour recevoir vos confirmations de réservation et vos factures";

const Phone = () => {
  const [phone, setPhone] = useState({ value: '6 12 34 56 78', isValid: true });
  const [country, setCountry] = useState<CountryCode>('FR');
  return (
    <InputPhone
      value={phone.value}
      error={!phone.isValid && 'Le téléphone est invalide'}
      countryCode={country}
      onChange={setPhone}
      onCountryCodeChange={setCountry}
    />
  );
};

const Dates = () => {
  const [birthday, setBirthday] = useState<DateTime>();
  const [time, setTime] = useState<DateTime | undefined>(localDateTime('2026-08-10T09:30'));
  return (
    <>
      <DateTimePickerInput placeholder="Date de naissance" value={birthday} onChange={setBirthday} />
      <DateTimePickerInput mode="time" placeholder="Heure" value={time} onChange={setTime} error="Trop tôt" />
    </>
  );
};

const REASONS = [
  { label: "J'ai un imprévu", value: 'unexpected_event' },
  { label: "J'ai trouvé une autre solution, dans ma famille ou ailleurs", value: 'other_solution' },
];
const TIMES = ['16:30', '16:45', '17:00'].map((time) => ({ label: time, value: time }));

const Choices = () => {
  const [reason, setReason] = useState('');
  const [time, setTime] = useState('16:30');
  return (
    <>
      <Select placeholder="Motif d'annulation" options={REASONS} value={reason} onChange={setReason} />
      <View style={{ flexDirection: 'row', gap: 10 }}>
        <Select
          placeholder="début"
          accessibilityLabel="Début du créneau du lundi"
          hasChevron={false}
          options={TIMES}
          value={time}
          onChange={setTime}
          style={{ width: 75 }}
        />
        <Select
          placeholder="Heure de fin"
          options={TIMES}
          text="09:00"
          value="09:00"
          onChange={setTime}
          error="L'heure de fin doit être après 16:30"
          style={{ flex: 1 }}
        />
      </View>
      <Select disabled placeholder="Motif" options={REASONS} value="unexpected_event" onChange={setReason} />
    </>
  );
};

export const Inputs = () => (
  <View>
    <Form
      initial={{ email: 'prudence.de-la-rochefoucauld@un-domaine-interminable.example' }}
      errors={[{ name: 'first_name', error: 'Le prénom est trop court' }]}
    >
      <FirstName />
      <Email message="Nous y envoyons vos confirmations" />
      <Password icon={{ name: 'lock' }} />
      <AddressDetails />
    </Form>
    <Textarea placeholder={t('.placeholder')} />
    <Phone />
    <Dates />
    <Choices />
    <Input placeholder="Email" value="prudence@" error={LONG_ERROR} />
    <Input placeholder="Numéro" value="12" editable={false} message="Ne peut pas être changé" />
    <Input placeholder="Pourboire" mask="99" keyboardType="number-pad" suffix="€" />
    <Input aria-label="Sans étiquette" value="Sans étiquette" />
    <PromoCode forceFocus />
    <View style={{ backgroundColor: colors.primary20, padding: 10 }}>
      <Input variant="transparent" placeholder="Code" message="Reçu par email" />
      <Input variant="transparent" placeholder="Code" value="AB" error="Ce code est trop court" />
    </View>
  </View>
);
