import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import type { ButtonVariant } from '@/ui/buttons/buttonConfig';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { colors } from '@/ui/tokens/colors';
import { Title } from '@/ui/typography/Title';

const BUTTON_MIN_WIDTH = 110;

/** The props of a button in a dialog. The dialog sets the size and the width. */
type ButtonConfig = ButtonProps & { children: string; onPress: () => void };

export type ModalLayoutProps = {
  title?: string;
  primaryButton?: ButtonConfig;
  secondaryButton?: ButtonConfig;
  children?: ReactNode;
};

const alertModalStyles = StyleSheet.create({
  container: { backgroundColor: colors.background },
  header: {
    alignItems: 'center',
    // Leaves room for the close icon beside a long title, or above the body if there is no title.
    minHeight: 53,
    paddingTop: 30,
    paddingHorizontal: 60,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  buttonsRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: 10,
    marginHorizontal: 15,
  },
  button: { flexShrink: 1, marginHorizontal: 5 },
  sameHeight: { flexGrow: 1 },
});

type ModalButtonProps = {
  config: ButtonConfig;
  defaultVariant: ButtonVariant;
  /** There are two buttons, which fill the row together. Enlarged, each may need its own row. */
  isInPair: boolean;
};

const ModalButton = ({ config, defaultVariant, isInPair }: ModalButtonProps) => {
  const column = useColumnStyle(BUTTON_MIN_WIDTH);
  return (
    <View style={[alertModalStyles.button, isInPair && column]}>
      <Button
        {...config}
        variant={config.variant ?? defaultVariant}
        hasFullWidth={isInPair}
        size="lg"
        style={[alertModalStyles.sameHeight, config.style]}
      />
    </View>
  );
};

/** The content of the standard dialog: a title, a body and up to two buttons. */
export function ModalLayout({ title, primaryButton, secondaryButton, children }: ModalLayoutProps) {
  const { bottom } = useSafeAreaInsets();
  const hasButtons = Boolean(primaryButton || secondaryButton);
  const hasBoth = Boolean(primaryButton && secondaryButton);
  return (
    <View style={alertModalStyles.container}>
      <View style={alertModalStyles.header}>
        <Title role={title ? 'heading' : undefined} centered>
          {title}
        </Title>
      </View>
      <View style={{ marginBottom: hasButtons ? 0 : bottom }}>{children}</View>
      {hasButtons ? (
        <View style={[alertModalStyles.buttonsRow, { marginBottom: 20 + bottom }]}>
          {secondaryButton ? (
            <ModalButton config={secondaryButton} defaultVariant="secondary" isInPair={hasBoth} />
          ) : null}
          {primaryButton ? (
            <ModalButton config={primaryButton} defaultVariant="primary" isInPair={hasBoth} />
          ) : null}
        </View>
      ) : null}
    </View>
  );
}
