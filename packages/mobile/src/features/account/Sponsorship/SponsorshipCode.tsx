/*
 * Draws the card with the sponsorship code and the button below it. It keeps no state: the parent
 * supplies the code, which may be undefined, and decides what `onShare` does.
 */
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const t = translate('screens.sponsorship');

/**
 * The card's bottom margin puts its edge 30 above the end of the block, where the button sits, so
 * a button taller than 30 covers the edge.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', marginBottom: 30 },
  card: {
    width: '75%',
    marginVertical: 30,
    paddingVertical: 30,
    gap: 10,
    borderWidth: 1,
    borderColor: colors.ink20,
  },
  label: { marginHorizontal: 30 },
  // Overlaps the bottom edge of the card.
  button: { position: 'absolute', bottom: 0 },
});

export const SponsorshipCode = ({ code, onShare }: { code?: string; onShare: () => void }) => (
  <View style={styles.block}>
    <Card style={styles.card}>
      <Text centered numberOfLines={1} style={styles.label}>
        {t('.share')}
      </Text>
      <Title.LG centered>{code}</Title.LG>
    </Card>
    <Button size="lg" onPress={onShare} style={styles.button}>
      {t('.share_button')}
    </Button>
  </View>
);
