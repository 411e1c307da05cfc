import { Alert } from 'react-native';

export type AlertButton = { text: string; onPress?: () => void; style?: 'cancel' };
export type AlertContent = { title: string; message?: string; buttons: AlertButton[] };

/** Shows a native dialog. Only its buttons close it. */
export const showAlert = ({ title, message, buttons }: AlertContent) => Alert.alert(title, message, buttons);
