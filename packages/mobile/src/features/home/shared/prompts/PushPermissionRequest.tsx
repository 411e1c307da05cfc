import type { User } from '@/data/session/user';

export type PushPermissionRequestProps = { isOpen: boolean; onClose: () => void; user?: User };

/** Asks for the permission to send pushes, before the phone does. */
export const PushPermissionRequest = (_: PushPermissionRequestProps) => null;
