import { Image, type ImageProps, StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', aspectRatio: 335 / 176, borderRadius: 10 },
});

/** A picture with the full width of the dialog's content. */
export const ModalPicture = ({ style, ...picture }: ImageProps) => (
  <Image {...picture} style={[styles.picture, style]} />
);
