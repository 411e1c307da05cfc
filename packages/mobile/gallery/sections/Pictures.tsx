/*
 * Shows the app's images in a wrapping row, by flattening the nested groups to a list in which
 * each image has its path as key and caption.
 */
import { Image, type ImageSourcePropType, View } from 'react-native';
import { images } from '@/ui/images/images';
import { Text } from '@/ui/typography/Text';

type Pictures = { [key: string]: ImageSourcePropType | Pictures };

/**
 * A group must not have a key named uri, or it would pass for a picture.
 */
const isPicture = (entry: ImageSourcePropType | Pictures): entry is ImageSourcePropType =>
  typeof entry === 'number' || 'uri' in entry;

/**
 * A picture "home" in a group "icons" gets the key "icons.home".
 */
const listPictures = (pictures: Pictures, prefix = ''): [string, ImageSourcePropType][] =>
  Object.entries(pictures).flatMap(([key, entry]) =>
    isPicture(entry) ? [[prefix + key, entry] as const] : listPictures(entry, `${prefix}${key}.`),
  );

/** The image files have two pixels for each point. */
const getSize = (source: ImageSourcePropType) => {
  // A source without dimensions, such as a number, ends up as 0 by 0; one of 300 by 200 pixels
  // gets 150 by 100.
  const { width = 0, height = 0 } = typeof source === 'object' && 'width' in source ? source : {};
  return { width: width / 2, height: height / 2 };
};

export const Pictures = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }}>
    {listPictures(images).map(([key, source]) => (
      <View key={key}>
        <Image source={source} alt={key} style={[getSize(source), { maxWidth: '100%' }]} />
        <Text.XS>{key}</Text.XS>
      </View>
    ))}
  </View>
);
