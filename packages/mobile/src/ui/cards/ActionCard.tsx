import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActionButton, type ActionButtonProps } from './ActionButton';
import { CARD_RADIUS, Card } from './Card';
import { Separator } from './Separator';

type ActionCardProps = {
  children?: ReactNode;
  /** Each needs a different text, which is its React key. */
  buttons?: Omit<ActionButtonProps, 'buttonIndex'>[];
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  body: { flexGrow: 1, overflow: 'hidden', borderRadius: CARD_RADIUS },
  aboveButtons: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  buttons: { flexDirection: 'row' },
});

/** A card with a row of buttons at the bottom. */
export const ActionCard = memo(function ActionCard({
  children,
  buttons = [],
  accessibilityLabel,
  style,
}: ActionCardProps) {
  const hasButtons = buttons.length > 0;
  return (
    <Card hasControls accessibilityLabel={accessibilityLabel} style={style}>
      <View style={[styles.body, hasButtons && styles.aboveButtons]}>{children}</View>
      {hasButtons ? (
        <>
          <Separator />
          <View style={styles.buttons}>
            {buttons.map((button, index) => (
              <ActionButton key={button.children} {...button} buttonIndex={index} />
            ))}
          </View>
        </>
      ) : null}
    </Card>
  );
});
