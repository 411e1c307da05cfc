import { Platform, type Role } from 'react-native';

const CHECKED_ROLES: (Role | undefined)[] = ['checkbox', 'radio', 'switch'];
const SELECTED_ROLES: (Role | undefined)[] = ['tab', 'option'];

/** In browsers, `aria-checked` or `aria-selected` is valid only for some roles. Phones accept `aria-selected` for all. */
export const getAriaSelectedProps = (role: Role | undefined, isSelected: boolean) => {
  if (Platform.OS !== 'web' || SELECTED_ROLES.includes(role)) return { 'aria-selected': isSelected };
  return CHECKED_ROLES.includes(role) ? { 'aria-checked': isSelected } : {};
};
