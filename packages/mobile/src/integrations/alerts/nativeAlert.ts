import { Alert } from 'react-native';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};
export type AlertContent = { title: string; message?: string; buttons: AlertButton[]; cancelable?: boolean };

/** Shows a native dialog. */
export const showAlert = ({ title, message, buttons, cancelable = false }: AlertContent) =>
  Alert.alert(title, message, buttons, { cancelable });
