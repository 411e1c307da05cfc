import { Platform, type Role } from 'react-native';

const CHECKED_ROLES: (Role | undefined)[] = ['checkbox', 'radio', 'switch'];
const SELECTED_ROLES: (Role | undefined)[] = ['tab', 'option'];

/** Phones say "selected" of anything chosen. Browsers have one word for each role, and none for most. */
export const getAriaSelectedProps = (role: Role | undefined, isSelected: boolean) => {
  if (Platform.OS !== 'web' || SELECTED_ROLES.includes(role)) return { 'aria-selected': isSelected };
  return CHECKED_ROLES.includes(role) ? { 'aria-checked': isSelected } : {};
};
