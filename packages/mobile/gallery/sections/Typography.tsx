import { View } from 'react-native';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { StandardText } from '@/ui/typography/StandardText';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const SENTENCE = 'Votre **professionnelle** arrive à 9 h';

export const Typography = () => (
  <View style={{ gap: 10 }}>
    {Object.entries({ ...Title, ...Text }).map(([name, Variant]) => (
      <Variant key={name}>{`${name} ${SENTENCE}`}</Variant>
    ))}
    <StandardText centered strikedOut>
      24,00 €
    </StandardText>
    <StandardText
      numberOfLines={1}
    >{`${SENTENCE}, et restera le temps **qu’il faudra** pour tout finir`}</StandardText>
    <Text>
      {'Le texte gras **continue '}
      <Text.SM>après un élément</Text.SM>
      {' et finit** ici.'}
    </Text>
    <DescriptionHeader
      title="Où aura lieu votre ménage ?"
      text="Pour trouver les **professionnels** près de chez vous."
    />
  </View>
);
