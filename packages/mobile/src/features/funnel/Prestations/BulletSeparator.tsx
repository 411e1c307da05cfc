/*
 * Draws a tiny dot as text, hidden from screen readers by aria-hidden.
 */
import { colors } from '@/ui/tokens/colors';
import { StandardText } from '@/ui/typography/StandardText';

export const BulletSeparator = () => (
  <StandardText fontSize={5} color={colors.ink50} aria-hidden>
    ⬤
  </StandardText>
);
