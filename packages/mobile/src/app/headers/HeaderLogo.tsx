import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Press } from '@/ui/buttons/Press';
import { MARK } from '@/ui/images/mark';
import { colors } from '@/ui/tokens/colors';

const styles = StyleSheet.create({ box: { width: 150, height: 18 } });

export function HeaderLogo({ onPress }: { onPress: () => void }) {
  return (
    <Press role="button" aria-label="Tolvik" hitSlop={13} onPress={onPress} style={styles.box}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${MARK.size} ${MARK.size}`}>
        <Path
          d={MARK.path}
          stroke={colors.ink100}
          strokeWidth={MARK.strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </Svg>
    </Press>
  );
}
