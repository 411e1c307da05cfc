import { Dimensions } from 'react-native';
import { colors } from '@/ui/tokens/colors';

/** The width of the largest phones. */
const MAX_WIDTH = 430;

/** `contain: paint` positions fixed elements, such as dialogs, relative to the column instead of the window. */
const RULES = `
/* Phones show no scroll bars that take room from the content. */
* { scrollbar-width: none }
@media (width > ${MAX_WIDTH}px) {
  html { background: ${colors.ink20} }
  ::backdrop { max-width: ${MAX_WIDTH}px; margin: auto }
  body { position: relative; width: ${MAX_WIDTH}px; margin: auto; background: ${colors.background}; contain: paint }
}`;

/** `Dimensions` passes the same object to all callers, so this changes the width for the whole app. */
const limitWidth = (window: { width: number }) => {
  window.width = Math.min(window.width, MAX_WIDTH);
};

/** In wide windows, shows the app as a centred column of phone width. */
const limitPageWidth = () => {
  const sheet = document.createElement('style');
  sheet.textContent = RULES;
  document.head.append(sheet);
  limitWidth(Dimensions.get('window'));
  // Registered first, so that all later listeners receive the limited width.
  Dimensions.addEventListener('change', ({ window }: { window: { width: number } }) => limitWidth(window));
};

limitPageWidth();
