import type { Subcategory } from '@tolvik/common/catalogue/types';
import { StyleSheet, View } from 'react-native';
import { CloudImage } from '@/ui/images/CloudImage';
import { Title } from '@/ui/typography/Title';

const HEIGHT = 135;

const styles = StyleSheet.create({
  head: { marginHorizontal: 20, marginTop: 20 },
  picture: { width: '100%', height: HEIGHT, borderRadius: 10 },
  // Keeps the title off the right side of the picture, where its subject is.
  onPicture: { position: 'absolute', top: 15, left: 15, right: '35%' },
});

/** The title of a subcategory, on top of its picture if there is one. */
export function SubcategoryHeader({ subcategory: { title, image_urls } }: { subcategory: Subcategory }) {
  const url = image_urls?.mobile;
  return (
    <View style={styles.head}>
      {url ? (
        <CloudImage url={url} cloudImageWidth={335} cloudImageHeight={HEIGHT} style={styles.picture} />
      ) : null}
      <Title.LG
        role="heading"
        // The picture has a fixed height.
        maxFontSizeMultiplier={url ? 1.2 : undefined}
        style={url ? styles.onPicture : undefined}
      >
        {title}
      </Title.LG>
    </View>
  );
}
