import type { ComponentType } from 'react';
import { Buttons } from './sections/Buttons';
import { Colors } from './sections/Colors';
import { Icons } from './sections/Icons';
import { Typography } from './sections/Typography';

/** One for each family of components. */
export const sections: Record<string, ComponentType> = {
  colors: Colors,
  typography: Typography,
  icons: Icons,
  buttons: Buttons,
};
