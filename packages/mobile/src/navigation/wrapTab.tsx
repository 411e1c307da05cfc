/** Browsers also have to hide inactive tabs from the keyboard: see `wrapTab.web.tsx`. */
export { wrapScreen as wrapTab } from './wrapScreen';
