import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { useOnClickThrottled } from '@/ui/buttons/useOnClickThrottled';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { CARD_RADIUS, Card } from './Card';
import { Separator } from './Separator';

type ActionButtonProps = {
  children: string;
  onPress?: () => void;
  isDisabled?: boolean;
  /** Position in the row of buttons, from 0. */
  buttonIndex: number;
};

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
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 15,
    borderLeftWidth: 1,
    borderLeftColor: colors.border,
  },
  firstButton: { borderLeftColor: colors.transparent },
});

function ActionButton({ children, onPress, isDisabled = false, buttonIndex }: ActionButtonProps) {
  const throttledPress = useOnClickThrottled(onPress);
  return (
    <Press
      role="button"
      disabled={isDisabled}
      onPress={throttledPress}
      style={[styles.button, buttonIndex === 0 && styles.firstButton]}
    >
      <Text.ButtonMD centered>{children}</Text.ButtonMD>
    </Press>
  );
}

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
