import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Press } from '@/ui/buttons/Press';
import { LOGO } from '@/ui/images/logo';
import { colors } from '@/ui/tokens/colors';
import { dimensions } from '@/ui/tokens/styles';

const HEIGHT = 18;

const styles = StyleSheet.create({
  // On narrow phones, a wider box would break the label of the back button.
  box: { width: Math.min(150, dimensions.width / 3), height: 44, justifyContent: 'center' },
});

export function HeaderLogo({ onPress }: { onPress: () => void }) {
  return (
    <Press role="button" aria-label="Tolvik" onPress={onPress} style={styles.box}>
      <Svg width="100%" height={HEIGHT} viewBox={`0 0 ${LOGO.size} ${LOGO.size}`}>
        <Path
          d={LOGO.path}
          stroke={colors.ink100}
          strokeWidth={LOGO.strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </Svg>
    </Press>
  );
}
