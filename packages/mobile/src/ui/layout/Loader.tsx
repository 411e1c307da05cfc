import { translate } from '@tolvik/common/texts/translate';
import { ActivityIndicator } from 'react-native';
import { colors } from '@/ui/tokens/colors';

const t = translate('components.loader');

export type LoaderProps = {
  size?: 'small' | 'large';
  /** What a screen reader says. */
  label?: string;
  testID?: string;
};

/** Shown while a request is pending. On phones, `ActivityIndicator` ignores `aria-label`. */
export const Loader = ({ size = 'large', label = t('.loading'), testID }: LoaderProps) => (
  <ActivityIndicator
    accessible
    size={size}
    color={colors.primary100}
    accessibilityLabel={label}
    testID={testID}
  />
);
