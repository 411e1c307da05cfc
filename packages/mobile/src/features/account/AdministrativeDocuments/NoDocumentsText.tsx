import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

export const NoDocumentsText = ({ children }: { children: string }) => (
  <Text centered color={colors.ink50} style={{ margin: 20 }}>
    {children}
  </Text>
);
