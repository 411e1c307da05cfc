import { getCurrentCountry } from '@tolvik/common/country';
import { getI18nLocale, translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { buildConfig } from '@/core/config/buildConfig';
import { appVersion } from '@/core/config/device';
import { openGeneralConditions, openPrivacyPolicy } from '@/features/account/shared/websiteLinks';
import { Press } from '@/ui/buttons/Press';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/typography/Text';

const t = translate('components.footer');

const styles = StyleSheet.create({
  footer: { alignItems: 'center', marginVertical: 20 },
  pages: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    rowGap: 5,
  },
  version: { paddingVertical: 5 },
});

/** Links to the legal pages, and the version of the app. Each press on the version calls `debugMode`. */
export const Footer = ({ debugMode }: { debugMode?: () => void }) => (
  <View style={styles.footer}>
    <View style={styles.pages}>
      <TextButton centered size="sm" onPress={openGeneralConditions}>
        {t('.cgu')}
      </TextButton>
      <Text.SM> - </Text.SM>
      <TextButton centered size="sm" onPress={openPrivacyPolicy}>
        {t('.privacy_policy')}
      </TextButton>
    </View>
    <Press disabled={!debugMode} onPress={debugMode} style={styles.version}>
      <Text.SM centered>
        {`version ${appVersion} (${buildConfig.BITRISE_BUILD}) - ${getI18nLocale()}, ${getCurrentCountry()}`}
      </Text.SM>
    </Press>
  </View>
);
