import { Image, type ImageProps, StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', aspectRatio: 335 / 176, borderRadius: 10 },
});

/** As wide as the texts of the dialog. */
export const ModalPicture = ({ style, ...picture }: ImageProps) => (
  <Image {...picture} style={[styles.picture, style]} />
);
