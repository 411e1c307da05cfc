import { translate } from '@tolvik/common/texts/translate';
import { ActivityIndicator } from 'react-native';
import { colors } from '@/ui/tokens/colors';

const t = translate('components.loader');

export type LoaderProps = {
  /** What a screen reader says. */
  label?: string;
};

/** Stands where something will be, once its answer is there. */
export const Loader = ({ label = t('.loading') }: LoaderProps) => (
  <ActivityIndicator size="large" color={colors.primary100} aria-label={label} />
);
