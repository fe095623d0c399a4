import { TextInput } from 'react-native';

export const isWriting = () => !!TextInput.State.currentlyFocusedInput();
