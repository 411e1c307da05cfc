import type { StandardTextProps } from '@/ui/typography/StandardText';
import { Text } from '@/ui/typography/Text';

type NavigationItemContentSubtitleProps = StandardTextProps & { level?: 1 | 2 };

export const NavigationItemContentSubtitle = ({
  level = 1,
  ...others
}: NavigationItemContentSubtitleProps) => (level === 2 ? <Text.SM {...others} /> : <Text.MD {...others} />);
