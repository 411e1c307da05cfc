import { getI18nLocale, translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { CLUB_LETTERINGS } from './clubLetterings';

const t = translate('modals.membership_paywall.logo');

const INK = '#1d1d1b';
const styles = StyleSheet.create({ fitting: { maxWidth: '100%' } });
const LABELS = { join: '.join_tolvik_club_alt', member: '.tolvik_club_alt' };

/** The name of the club, in the language of the app. */
export function ClubLettering({ kind }: { kind: keyof typeof CLUB_LETTERINGS }) {
  const { width, height, path } = CLUB_LETTERINGS[kind][getI18nLocale() === 'fr' ? 'fr' : 'en'];
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${width} ${height}`}
      style={styles.fitting}
      role="img"
      aria-label={t(LABELS[kind])}
    >
      <Path d={path} fill={INK} />
    </Svg>
  );
}
