/*
 * Pairs a small framed rectangle, with the pro icon on its corner, with a text about the wanted
 * pros.
 */
import type { ProAccount } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { AvailableProIcon } from './AvailableProIcon';
import { CaptionRectangle, CaptionSymbol, Definition } from './captionParts';

const t = translate('components.caption_pro');

/**
 * The negative offsets push the icon over the bottom right corner of the rectangle, which is the
 * place it has on a day.
 */
const styles = StyleSheet.create({
  icon: { position: 'absolute', right: -7, bottom: -6 },
  text: { flex: 1, marginLeft: 5 },
});

/** Explains the green frame around days and hours: the wanted pros are available. */
export const CaptionPro = ({ selectedPros }: { selectedPros: readonly ProAccount[] }) => {
  // An empty selection has no first pro, and then there is nothing to explain. Otherwise the text
  // gets the count and this one name: for three pros, 3 and the first name of the first.
  const [first] = selectedPros;
  if (!first) return null;
  return (
    <Definition>
      <CaptionSymbol>
        <CaptionRectangle>
          <AvailableProIcon size={15} style={styles.icon} />
        </CaptionRectangle>
      </CaptionSymbol>
      <Text.SMBold style={styles.text}>
        {t('.text', { count: selectedPros.length, pro: first.first_name })}
      </Text.SMBold>
    </Definition>
  );
};
