import type { ActivityOffer } from '@tolvik/common/childcare/types';
import { Image, StyleSheet, View } from 'react-native';
import { isSmallDevice } from '@/core/config/device';
import { Text } from '@/ui/typography/Text';
import { CheckboxCard } from './CheckboxCard';

/** The staging server sends its own image URLs, but the images exist only on the public server. */
const getPicture = (address: string) => address.replace('staging', 'www');

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingVertical: 8,
    paddingHorizontal: 10,
  },
  // Leaves room for the checkbox in the corner, and for a title of two lines.
  picture: { width: isSmallDevice() ? '55%' : '70%', aspectRatio: 1 },
});

type ActivityCardProps = {
  activity: ActivityOffer;
  width: number;
  isTicked: boolean;
  onChange: (isTicked: boolean) => void;
};

export function ActivityCard({ activity, width, isTicked, onChange }: ActivityCardProps) {
  const picture = activity.image_url?.triple;
  return (
    <CheckboxCard accessibilityLabel={activity.title} value={isTicked} onChange={onChange} style={{ width }}>
      <View style={[styles.content, { minHeight: width }]}>
        {picture ? <Image source={{ uri: getPicture(picture) }} style={styles.picture} /> : null}
        <Text.MDBold centered maxFontSizeMultiplier={1.4}>
          {activity.title}
        </Text.MDBold>
      </View>
    </CheckboxCard>
  );
}
