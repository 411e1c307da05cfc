import { getCurrentCountry } from '@tolvik/common/country';
import { getI18nLocale, translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildConfig } from '@/data/config/buildConfig';
import { appVersion } from '@/data/config/device';
import { openGeneralConditions, openPrivacyPolicy } from '@/features/account/shared/websiteLinks';
import { Press } from '@/ui/buttons/Press';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/typography/Text';

const t = translate('components.footer');

/** Of the links. On one line, the second is at most a few points below the top of the row. */
const LINE_HEIGHT = 13;

const styles = StyleSheet.create({
  footer: { alignItems: 'center', marginVertical: 20 },
  pages: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    rowGap: 5,
  },
  // Keeps its width, so that the links don't move back to one line.
  hidden: { opacity: 0 },
  version: { paddingVertical: 5 },
});

/** Links to the legal pages, and the version of the app. Each press on the version calls `debugMode`. */
export function Footer({ debugMode }: { debugMode?: () => void }) {
  const [hasTwoLines, setHasTwoLines] = useState(false);
  return (
    <View style={styles.footer}>
      <View style={styles.pages}>
        <TextButton centered size="sm" onPress={openGeneralConditions}>
          {t('.cgu')}
        </TextButton>
        <Text.SM style={hasTwoLines && styles.hidden}> - </Text.SM>
        <View onLayout={({ nativeEvent }) => setHasTwoLines(nativeEvent.layout.y > LINE_HEIGHT)}>
          <TextButton centered size="sm" onPress={openPrivacyPolicy}>
            {t('.privacy_policy')}
          </TextButton>
        </View>
      </View>
      <Press disabled={!debugMode} onPress={debugMode} style={styles.version}>
        <Text.SM centered>
          {`version ${appVersion} (${buildConfig.BITRISE_BUILD}) - ${getI18nLocale()}, ${getCurrentCountry()}`}
        </Text.SM>
      </Press>
    </View>
  );
}
