import { Image, View } from 'react-native';
import { Accordion } from '@/ui/cards/Accordion';
import { ActionCard } from '@/ui/cards/ActionCard';
import { Badge } from '@/ui/cards/Badge';
import { Card } from '@/ui/cards/Card';
import { Faq } from '@/ui/cards/Faq';
import { HighlightCard } from '@/ui/cards/HighlightCard';
import { Label, TEXT_COLOR_BY_BACKGROUND_COLOR } from '@/ui/cards/Label';
import { ListItem } from '@/ui/cards/ListItem';
import { Separator } from '@/ui/cards/Separator';
import { images } from '@/ui/images/images';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const LONG_TEXT = 'Votre professionnelle vous attend à la porte dix minutes avant le début de la prestation.';
const NOOP = () => {};
const LABELS = Object.keys(TEXT_COLOR_BY_BACKGROUND_COLOR) as (keyof typeof TEXT_COLOR_BY_BACKGROUND_COLOR)[];

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 } as const;
const padding = { padding: 15 };

export const Cards = () => (
  <View style={{ gap: 20 }}>
    <Card style={padding} onPress={NOOP}>
      <Text>{LONG_TEXT}</Text>
    </Card>
    <Card style={padding} borderColor={colors.primary100} accessibilityLabel="With a border">
      <Text>{LONG_TEXT}</Text>
    </Card>
    <Card style={padding} isDisabled onPress={NOOP}>
      <Text>{LONG_TEXT}</Text>
    </Card>
    <HighlightCard iconName="calendar-filled" content={LONG_TEXT} onCardPress={NOOP} />
    <View style={{ backgroundColor: colors.pink40, padding: 10 }}>
      <HighlightCard type="transparent" iconName="heart" content="Vos préférées vous attendent" />
    </View>
    <ActionCard
      accessibilityLabel="Ménage, mardi 12 mai"
      buttons={[{ children: 'Proposer une autre date' }, { children: 'Annuler', isDisabled: true }]}
    >
      <Image source={images.universeBanner.cleaning} style={{ width: '100%', height: 80 }} />
      <Text style={padding}>{LONG_TEXT}</Text>
    </ActionCard>
    <Accordion
      isOpen
      icon="calendar-filled"
      iconLabel="Date"
      title="Quand la prestation commence-t-elle, et que faut-il préparer avant l'arrivée de la professionnelle ?"
      subtitle={<Text.SM>Toujours en vue</Text.SM>}
    >
      <Text>{LONG_TEXT}</Text>
    </Accordion>
    <Accordion title="Total des prestations et des frais de déplacement" titlePreview="1 234,50 €">
      <Text>{LONG_TEXT}</Text>
    </Accordion>
    <Faq
      title="Questions fréquentes"
      questions={[
        { title: 'Qui sont les professionnelles ?', content: LONG_TEXT },
        { title: 'Puis-je annuler ?', content: LONG_TEXT },
      ]}
    />
    <Separator text="ou" />
    <View style={row}>
      {LABELS.map((color) => (
        <Label key={color} backgroundColor={color}>
          {color}
        </Label>
      ))}
      <Label backgroundColor="pink40" size="lg" onPress={NOOP}>
        Crédit d'impôt
      </Label>
      <Label backgroundColor="yellow100" size="xs">
        Petit
      </Label>
    </View>
    <View style={[row, { backgroundColor: colors.ink50, padding: 10 }]}>
      <Badge count={3} label="3 messages" />
      <Badge count={99} />
      <Badge count={100} variant="dark" />
    </View>
    <View>
      <ListItem>
        <Text style={{ flexShrink: 1 }}>{LONG_TEXT}</Text>
      </ListItem>
      <ListItem>
        <Text>Une clé</Text>
      </ListItem>
    </View>
  </View>
);
