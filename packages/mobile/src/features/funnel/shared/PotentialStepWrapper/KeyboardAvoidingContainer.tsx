import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, use } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';
import { cs } from '@/ui/tokens/styles';

/** Fills the screen, or the part above the keyboard while it is open. */
export function KeyboardAvoidingContainer({
  withKeyboard,
  children,
}: {
  withKeyboard: boolean;
  children: ReactNode;
}) {
  const headerHeight = use(HeaderHeightContext) ?? 0;
  if (!withKeyboard) return <View style={cs.container}>{children}</View>;
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={headerHeight} style={cs.container}>
      {children}
    </KeyboardAvoidingView>
  );
}
