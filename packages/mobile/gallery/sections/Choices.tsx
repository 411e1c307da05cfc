import type { Salutation } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Checkbox } from '@/ui/choices/Checkbox';
import { GenderSelector } from '@/ui/choices/GenderSelector';
import { Radio } from '@/ui/choices/Radio';
import { RadioBlock } from '@/ui/choices/RadioBlock';
import { RadioBlockSeparators } from '@/ui/choices/RadioBlockSeparators';
import { RadioButtons } from '@/ui/choices/RadioButtons';
import { SelectableCard } from '@/ui/choices/SelectableCard';
import { SelectableCardIcon } from '@/ui/choices/SelectableCardIcon';
import { SelectableCardText } from '@/ui/choices/SelectableCardText';
import { Switch } from '@/ui/choices/Switch';
import { Text } from '@/ui/typography/Text';

const LONG_TEXT =
  "J'accepte les conditions générales de vente et la politique de protection des données personnelles";
const BLOCKS = ['Carte bancaire', 'Chèques emploi service universel préfinancés par mon employeur', 'Avoir'];
const SIZES = ['sm', 'md', 'lg'] as const;

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 15 } as const;

const Segments = () => {
  const [frequency, setFrequency] = useState('Une fois');
  const [hours, setHours] = useState(3);
  const [isFlexible, setIsFlexible] = useState(false);
  return (
    <>
      <RadioButtons
        options={['Une fois', 'Chaque semaine', 'Toutes les deux semaines']}
        selected={frequency}
        onSelect={setFrequency}
      />
      <RadioButtons options={[1, 2, 3, 4, 5]} width={44} selected={hours} current={2} onSelect={setHours} />
      <RadioButtons
        options={[true, false]}
        formatOption={(option) => (option ? 'Oui' : 'Non')}
        size="sm"
        selected={isFlexible}
        onSelect={setIsFlexible}
      />
    </>
  );
};

const Blocks = () => {
  const [chosen, setChosen] = useState(BLOCKS[1]);
  return (
    <View>
      <RadioBlockSeparators>
        {BLOCKS.map((title) => (
          <RadioBlock key={title} title={title} checked={title === chosen} onPress={() => setChosen(title)}>
            <Text>{LONG_TEXT}</Text>
          </RadioBlock>
        ))}
      </RadioBlockSeparators>
    </View>
  );
};

const Cards = () => {
  const [chosen, setChosen] = useState<string>('md');
  return (
    <View style={row}>
      {SIZES.map((size) => (
        <SelectableCard
          key={size}
          value={size}
          size={size}
          isSelected={size === chosen}
          onPress={setChosen}
          accessibilityRole="radio"
          accessibilityLabel={size}
        >
          <SelectableCardIcon name="calendar-filled" size={size} />
          <SelectableCardText text="Dès demain" size={size} />
        </SelectableCard>
      ))}
      <SelectableCard value="long" isSelected hasFullWidth accessibilityLabel={LONG_TEXT}>
        <SelectableCardIcon name="calendar-filled" />
        <SelectableCardText text={LONG_TEXT} />
      </SelectableCard>
      <SelectableCard
        value="oven"
        hasFullWidth
        accessibilityLabel="Four"
        button={
          <IconButton type="white" iconName="information-filled" iconSize={15} size={17} label="Détails" />
        }
      >
        <SelectableCardIcon name="calendar-filled" />
        <SelectableCardText text="Four" />
      </SelectableCard>
    </View>
  );
};

export const Choices = () => {
  const [isChecked, setIsChecked] = useState(true);
  const [salutation, setSalutation] = useState<Salutation>('Mme');
  const toggle = () => setIsChecked(!isChecked);
  return (
    <View style={{ gap: 20 }}>
      <Checkbox checked={isChecked} label={LONG_TEXT} onPress={toggle}>
        <Text>{LONG_TEXT}</Text>
      </Checkbox>
      <View style={row}>
        <Checkbox checked={!isChecked} label="Alone" onPress={toggle} />
        <Radio selected={isChecked} label="Chosen" onPress={toggle} />
        <Radio selected={!isChecked} label="Not chosen" onPress={toggle} />
        <Radio selected disabled label="Disabled" />
        <Switch isChecked={isChecked} accessibilityLabel="Primary" onChange={toggle} />
        <Switch isChecked={!isChecked} accessibilityLabel="Off" onChange={toggle} />
        <Switch isChecked={isChecked} accessibilityLabel="Pink" variant="pink" onChange={toggle} />
        <Switch isChecked={!isChecked} accessibilityLabel="Pink, off" variant="pink" onChange={toggle} />
      </View>
      <GenderSelector selected={salutation} onSelect={setSalutation} />
      <Segments />
      <Cards />
      <Blocks />
    </View>
  );
};
