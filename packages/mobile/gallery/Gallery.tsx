import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { ScrollView, StyleSheet } from 'react-native';
import { useAppFonts } from '@/ui/tokens/useAppFonts';
import { sections } from './sections';

const query = new URLSearchParams(window.location.search);
setI18nConfig({ translations: mobile, locale: query.get('locale') ?? 'fr' });

const styles = StyleSheet.create({ content: { padding: 20, gap: 20 } });

/** Every family of components, or one of them: `?section=buttons&locale=en`. */
export function Gallery() {
  const areFontsReady = useAppFonts();
  const wanted = query.get('section');
  const shown = Object.entries(sections).filter(([name]) => !wanted || name === wanted);
  return (
    <ScrollView role="main" contentContainerStyle={styles.content}>
      {areFontsReady ? shown.map(([name, Section]) => <Section key={name} />) : null}
    </ScrollView>
  );
}
