import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ClosableModal } from '@/ui/modals/ClosableModal';
import { colors } from '@/ui/tokens/colors';

const RADIUS = 30;

const styles = StyleSheet.create({
  picture: { width: '100%', backgroundColor: colors.ink20 },
  panel: {
    flexGrow: 1,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: colors.white100,
  },
});

type DetailsSheetProps = {
  onClose: () => void;
  picture: ImageSourcePropType | undefined;
  /** The name of the sheet for screen readers. */
  label: string;
  pictureHeight: number;
  /** How much of the picture the text covers. */
  overlap: number;
  padding: { paddingTop: number; paddingHorizontal: number; paddingBottom: number };
  /** Stays visible below the scrolled content. */
  footer?: ReactNode;
  children?: ReactNode;
};

/** A full-screen sheet with a picture and the details of a service. */
export function DetailsSheet(props: DetailsSheetProps) {
  const { onClose, picture, label, pictureHeight, overlap, padding, footer, children } = props;
  const { bottom } = useSafeAreaInsets();
  return (
    <ClosableModal label={label} onClose={onClose}>
      <ScrollView contentContainerStyle={!footer && { paddingBottom: bottom }}>
        <Image source={picture} style={[styles.picture, { height: pictureHeight }]} />
        <View style={[styles.panel, padding, { marginTop: -overlap }]}>{children}</View>
      </ScrollView>
      {footer}
    </ClosableModal>
  );
}
