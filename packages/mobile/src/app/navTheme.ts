import { DefaultTheme } from '@react-navigation/native';
import { colors } from '@/ui/tokens/colors';

export const navTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.background },
};
