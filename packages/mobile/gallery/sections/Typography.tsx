/*
 * Shows the text components with French samples: the variants of Title and Text, struck-out text,
 * text limited to one line, bold that runs across a nested element, HTML and a header with a
 * description.
 */
import { View } from 'react-native';
import { HtmlText } from '@/ui/html/HtmlText';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { StandardText } from '@/ui/typography/StandardText';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const SENTENCE = 'Votre **professionnelle** arrive à 9 h';
/**
 * Covers a link inside a sentence, a long list item and a bold one.
 */
const HTML =
  '<p>Avant la séance, lisez <a href="https://tolvik.example/conseils">nos conseils pour la préparer</a>.</p><ul><li>Une serviette propre, que vous ne craignez pas de tacher</li><li><b>Une chaise</b></li></ul>';

/**
 * A variant name that both Title and Text have appears once, with the component of Text, because
 * Text is spread last.
 */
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
    <HtmlText html={HTML} />
    <DescriptionHeader
      title="Où aura lieu votre ménage ?"
      text="Pour trouver les **professionnels** près de chez vous."
    />
  </View>
);
