import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { NOOP } from '@/core/config/noop';
import { ModalContent } from '@/ui/modals/ModalContent';
import { ModalLayout } from '@/ui/modals/ModalLayout';
import { ModalSheet } from '@/ui/modals/ModalSheet';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { DIALOGS } from './dialogs/examples';

/** The same dialogs as in `Dialogs`, but already open, for screenshots. */
export const Sheets = () => (
  <SafeAreaProvider style={{ gap: 20, marginHorizontal: -20 }}>
    {Object.entries(DIALOGS).map(([name, { isFixed, children, ...layout }]) => (
      <View key={name} style={{ height: 500, backgroundColor: colors.backdrop }}>
        <ModalSheet onClose={isFixed ? undefined : NOOP}>
          <ModalLayout {...layout}>
            <ModalContent>
              <Text>{children}</Text>
            </ModalContent>
          </ModalLayout>
        </ModalSheet>
      </View>
    ))}
  </SafeAreaProvider>
);
