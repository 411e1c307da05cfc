import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { capitalize } from '@tolvik/common/format/capitalize';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { trackUniverseCard } from '@/integrations/tracking/events/home';
import { Card } from '@/ui/cards/Card';
import { useRelativeWidth } from '@/ui/layout/useRelativeWidth';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const t = translate('universes');

const EMOJIS: Record<UniverseReference, string> = {
  beauty: '💅',
  childcare: '👶',
  cleaning: '🧹',
  haircut: '💇',
  massage: '💆',
  sports_coaching: '👟',
};

/** On narrower screens, the longest word of the titles needs a part of the padding. */
const MIN_WIDTH_FOR_FULL_PADDING = 356;

type UniverseCardProps = {
  universeRef: UniverseReference;
  onPress: (universeRef: UniverseReference) => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingRight: 10 },
  narrow: { paddingLeft: 10, paddingRight: 5 },
  emoji: { marginRight: 10 },
  narrowEmoji: { marginRight: 5 },
  title: { flex: 1 },
});

export const UniverseCard = memo(function UniverseCard({ universeRef, onPress, style }: UniverseCardProps) {
  const title = capitalize(t(`.${universeRef}.title`));
  const isNarrow = useRelativeWidth() < MIN_WIDTH_FOR_FULL_PADDING;
  const press = () => {
    onPress(universeRef);
    trackUniverseCard({ screen: 'Home', universeRef });
  };
  return (
    <Card
      color={colors.whiteAlpha50}
      accessibilityLabel={title}
      onPress={press}
      style={[styles.card, isNarrow && styles.narrow, style]}
    >
      <Title.LG style={[styles.emoji, isNarrow && styles.narrowEmoji]}>{EMOJIS[universeRef]}</Title.LG>
      <Text.SMBold style={styles.title}>{title}</Text.SMBold>
    </Card>
  );
});
