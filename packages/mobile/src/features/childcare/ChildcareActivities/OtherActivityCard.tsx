/*
 * Shows the activity that the customer describes as a checkbox card of full width, with a text
 * field in its footer. The parent owns both the tick and the text.
 */
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Textarea } from '@/ui/inputs/Input';
import { Text } from '@/ui/typography/Text';
import { CheckboxCard } from './CheckboxCard';

const t = translate('screens.childcare_activities');

const styles = StyleSheet.create({
  card: { width: '100%' },
  title: { paddingVertical: 10, paddingHorizontal: 40 },
  comment: { padding: 10, paddingTop: 0 },
});

type OtherActivityCardProps = {
  title: string;
  isTicked: boolean;
  onChange: (isTicked: boolean) => void;
  comment: string;
  onComment: (comment: string) => void;
};

/**
 * Focusing the field ticks the activity, but only if it is not ticked yet, because the parent's
 * handler would otherwise add the kind a second time. Clearing the text does not untick it.
 */
export const OtherActivityCard = ({
  title,
  isTicked,
  onChange,
  comment,
  onComment,
}: OtherActivityCardProps) => (
  <CheckboxCard
    accessibilityLabel={title}
    value={isTicked}
    onChange={onChange}
    footer={
      <Textarea
        name="comment"
        placeholder={t('.other_placeholder')}
        numberOfLines={4}
        hasMargin={false}
        value={comment}
        onChangeText={onComment}
        onFocus={() => !isTicked && onChange(true)}
        style={styles.comment}
      />
    }
    style={styles.card}
  >
    <Text.MDBold centered style={styles.title}>
      {title}
    </Text.MDBold>
  </CheckboxCard>
);
