/*
 * Explains the pro markers of the hour grid: one entry for the selected pros and, if there are
 * any, one for the pros nearby. It works from the two lists in its props alone and renders nothing
 * when both are empty.
 */
import type { ProAccount } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { CaptionPro } from '../shared/appointment/CaptionPro';
import { CaptionRectangle, CaptionSymbol, Container, Definition } from '../shared/appointment/captionParts';
import { NearProIcon } from './NearProIcon';

const t = translate('screens.appointment_hour.caption');

type CaptionProps = { selectedPros: readonly ProAccount[]; nearPros: readonly ProAccount[] };

/**
 * The negative offsets push the icon 10 points past the right and bottom edges of its rectangle.
 */
const styles = StyleSheet.create({
  icon: { position: 'absolute', right: -10, bottom: -10 },
  text: { flex: 1, marginLeft: 5 },
});

/**
 * One pro is named, two or more get a general text. The list must not be empty, because an empty
 * one would take the singular text without a name; Caption checks the length first.
 */
const getNearProsText = ([first, ...others]: CaptionProps['nearPros']) =>
  others.length > 0 ? t('.nearby_pros.multiple_pros') : t('.nearby_pros.one_pro', { pro: first?.first_name });

export const Caption = ({ selectedPros, nearPros }: CaptionProps) =>
  selectedPros.length + nearPros.length > 0 ? (
    <Container label={t('.a11y_label')}>
      <CaptionPro selectedPros={selectedPros} />
      {nearPros.length > 0 ? (
        <Definition>
          <CaptionSymbol>
            <CaptionRectangle>
              <NearProIcon width={21} height={22} style={styles.icon} />
            </CaptionRectangle>
          </CaptionSymbol>
          <Text.SM style={styles.text}>{getNearProsText(nearPros)}</Text.SM>
        </Definition>
      ) : null}
    </Container>
  ) : null;
