import { translate } from '@tolvik/common/texts/translate';
import { ActivityIndicator } from 'react-native';
import { colors } from '@/ui/tokens/colors';

const t = translate('components.loader');

export type LoaderProps = {
  /** What a screen reader says. */
  label?: string;
};

/** Shown while a request is pending. On phones, `ActivityIndicator` ignores `aria-label`. */
export const Loader = ({ label = t('.loading') }: LoaderProps) => (
  <ActivityIndicator accessible size="large" color={colors.primary100} accessibilityLabel={label} />
);
