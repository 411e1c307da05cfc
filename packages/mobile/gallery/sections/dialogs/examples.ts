/*
 * Holds sample dialogs by name, from one without buttons to one with a very long text. Sheets
 * shows them already open, with the name as key and most fields passed on to the layout.
 */
import type { ModalLayoutProps } from '@/ui/modals/ModalLayout';

/**
 * The space at the end separates the copies when the long dialog repeats this text 20 times.
 */
export const PARAGRAPH =
  'Vous pouvez annuler sans frais jusqu’à la veille du rendez-vous, à 18 h. Passé ce délai, la moitié du prix est due à votre professionnelle. ';

/**
 * With isFixed, Sheets gives the sheet no onClose.
 */
export type DialogProps = Omit<ModalLayoutProps, 'children'> & { children: string; isFixed?: boolean };

export const DIALOGS: Record<string, DialogProps> = {
  plain: { title: 'Annulation', children: PARAGRAPH },
  single: {
    title: 'Annulation',
    children: PARAGRAPH,
    primaryButton: { children: "J'ai compris", onPress: () => {} },
  },
  double: {
    title: 'Voulez-vous vraiment annuler votre rendez-vous du mercredi 17 septembre ?',
    children: PARAGRAPH,
    primaryButton: { children: 'Garder mon rendez-vous avec Joséphine', onPress: () => {} },
    secondaryButton: { children: 'Annuler', onPress: () => {} },
  },
  fixed: {
    title: 'Confirmez votre choix',
    children: PARAGRAPH,
    primaryButton: { children: 'Continuer', onPress: () => {} },
    isFixed: true,
  },
  long: { title: 'Conditions', children: PARAGRAPH.repeat(20) },
};
