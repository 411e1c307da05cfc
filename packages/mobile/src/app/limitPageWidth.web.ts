import { Dimensions } from 'react-native';
import { colors } from '@/ui/tokens/colors';

/** As wide as the widest phones. */
const MAX_WIDTH = 430;

/** Dialogs are fixed to the window: "contain" fixes them to the column instead. */
const RULES = `
@media (width > ${MAX_WIDTH}px) {
  html { background: ${colors.ink20} }
  ::backdrop { max-width: ${MAX_WIDTH}px; margin: auto }
  body { position: relative; width: ${MAX_WIDTH}px; margin: auto; background: ${colors.background}; contain: paint }
}`;

/** Everybody receives the same object from `Dimensions`, so this changes the width for the whole app. */
const limitWidth = (window: { width: number }) => {
  window.width = Math.min(window.width, MAX_WIDTH);
};

/** In a wide window the app is a centred column, as wide as a phone. */
const limitPageWidth = () => {
  const sheet = document.createElement('style');
  sheet.textContent = RULES;
  document.head.append(sheet);
  limitWidth(Dimensions.get('window'));
  // The first to listen, so that the others already hear the limited width.
  Dimensions.addEventListener('change', ({ window }: { window: { width: number } }) => limitWidth(window));
};

limitPageWidth();
