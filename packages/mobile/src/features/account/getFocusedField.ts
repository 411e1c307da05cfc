import { TextInput } from 'react-native';

export const getFocusedField = () => TextInput.State.currentlyFocusedInput();
