import { TextInput } from 'react-native';

/** Whether the user is in a text field. */
export const isWriting = () => !!TextInput.State.currentlyFocusedInput();
