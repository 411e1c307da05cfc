import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Press } from '@/ui/buttons/Press';

/** A roof over an open door, drawn in one line. */
const MARK =
  'M75 2 4 50l9 13 10-7v45h44V68h16v33h44V56l10 7 9-13L75 2Zm0 19 37 25v40H98V53H52v33H38V46l37-25Z';

export function HeaderLogo({ onPress }: { onPress: () => void }) {
  return (
    <Press role="button" aria-label="Tolvik" hitSlop={13} onPress={onPress} style={styles.box}>
      <Svg width="100%" height="100%" viewBox="0 0 150 109">
        <Path d={MARK} fill="#2F2F2F" />
      </Svg>
    </Press>
  );
}

const styles = StyleSheet.create({ box: { width: 150, height: 18 } });
