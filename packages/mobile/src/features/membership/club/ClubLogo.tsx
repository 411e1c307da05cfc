import { getI18nLocale, translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { CLUB_LOGOS } from './clubLogos';

const t = translate('modals.membership_paywall.logo');

const INK = '#1d1d1b';
const styles = StyleSheet.create({ fitWidth: { maxWidth: '100%' } });
const LABELS = { join: '.join_tolvik_club_alt', member: '.tolvik_club_alt' } as const;

type Kind = keyof typeof CLUB_LOGOS;

type ClubLogoProps = {
  kind: Kind;
  /** Scales the logo to the size of another one. */
  sizeOf?: Kind;
};

/** The name of the club as a logo, in the language of the app. */
export function ClubLogo({ kind, sizeOf = kind }: ClubLogoProps) {
  const language = getI18nLocale() === 'fr' ? 'fr' : 'en';
  const { width, height, path } = CLUB_LOGOS[kind][language];
  const box = CLUB_LOGOS[sizeOf][language];
  return (
    <View accessible role="img" aria-label={t(LABELS[kind])} style={styles.fitWidth}>
      <Svg width={box.width} height={box.height} viewBox={`0 0 ${width} ${height}`} style={styles.fitWidth}>
        <Path d={path} fill={INK} />
      </Svg>
    </View>
  );
}
