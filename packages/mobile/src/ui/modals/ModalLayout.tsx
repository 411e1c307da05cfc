import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Title } from '@/ui/typography/Title';
import { alertModalStyles } from './alertModalStyles';
import { type ButtonConfig, ModalButton } from './ModalButton';

export type ModalLayoutProps = {
  title?: string;
  primaryButton?: ButtonConfig;
  secondaryButton?: ButtonConfig;
  children?: ReactNode;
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
