/** The frame of each tab. Phones keep people away from the tabs that are not in front. */
export { wrapScreen as wrapTab } from './wrapScreen';
