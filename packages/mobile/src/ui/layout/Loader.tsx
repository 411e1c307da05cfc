import { translate } from '@tolvik/common/texts/translate';
import { ActivityIndicator } from 'react-native';
import { colors } from '@/ui/tokens/colors';

const t = translate('components.loader');

export type LoaderProps = {
  /** What a screen reader says. */
  label?: string;
};

/**
 * Stands where something will be, once its answer is there. An indicator's `aria-label` is lost on phones, which take
 * its properties as they come.
 */
export const Loader = ({ label = t('.loading') }: LoaderProps) => (
  <ActivityIndicator accessible size="large" color={colors.primary100} accessibilityLabel={label} />
);
