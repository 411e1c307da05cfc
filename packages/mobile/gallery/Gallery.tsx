import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppFonts } from '@/ui/tokens/useAppFonts';
import { sections } from './sections';

const query = new URLSearchParams(window.location.search);
setI18nConfig({ translations: mobile, locale: query.get('locale') ?? 'fr' });
setDateLocale();

const styles = StyleSheet.create({ content: { padding: 20, gap: 20 } });

/** Shows all sections, or those whose names start with a word: `?section=buttons&locale=en`. */
export function Gallery() {
  const areFontsReady = useAppFonts();
  const shown = Object.entries(sections).filter(([name]) => name.startsWith(query.get('section') ?? ''));
  return (
    <ScrollView role="main" contentContainerStyle={styles.content}>
      {areFontsReady
        ? shown.map(([name, Section]) => (
            <View key={name} id={name} testID="section">
              <Section />
            </View>
          ))
        : null}
    </ScrollView>
  );
}
