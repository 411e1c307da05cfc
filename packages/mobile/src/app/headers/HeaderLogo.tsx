import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Press } from '@/ui/buttons/Press';
import { MARK } from '@/ui/images/mark';
import { colors } from '@/ui/tokens/colors';

const HEIGHT = 18;

const styles = StyleSheet.create({ box: { width: 150, height: 44, justifyContent: 'center' } });

export function HeaderLogo({ onPress }: { onPress: () => void }) {
  return (
    <Press role="button" aria-label="Tolvik" onPress={onPress} style={styles.box}>
      <Svg width="100%" height={HEIGHT} viewBox={`0 0 ${MARK.size} ${MARK.size}`}>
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
