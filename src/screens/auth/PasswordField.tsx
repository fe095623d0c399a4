import { useRef, useState } from 'react';
import { Platform, type AccessibilityActionInfo, type View } from 'react-native';
import { AuthInput, type AuthInputProps } from '@/design/AuthInput';
import { AccessibleView } from '@/platform/AccessibleView';
import { moveReaderTo } from '@/platform/focus';

type Props = Omit<AuthInputProps, 'type' | 'unSecuredTextEntry'> & {
  /** The field's name for screen readers. */
  name?: string;
  /** Read after the name. */
  note?: string;
  /** A further accessibility action. */
  action?: { name: string; label: string; onPress: () => void };
};

/** On phones, screen readers see a password field as one element, with an action that shows or hides the text. */
export function PasswordField({ name = 'Password', note = '', action, value = '', ...rest }: Props) {
  const [isShown, setIsShown] = useState(false);
  const element = useRef<View>(null);
  const input: AuthInputProps = { ...rest, type: 'password', value, unSecuredTextEntry: isShown };
  if (Platform.OS === 'web') return <AuthInput {...input} aria-label={name} />; // browsers expose its button too

  const actions: AccessibilityActionInfo[] = [
    {
      name: 'secure text',
      label: isShown ? 'Hide password, Tap to make password disguised.' : 'Show password, Tap to make password visible',
    },
  ];
  if (action) actions.unshift(action);
  const state = isShown ? `Unsecured text field. Password is ${value}` : 'Secured text field.';
  return (
    <AccessibleView
      ref={element}
      accessible
      aria-label={`${name}, ${state} ${note}`.trim()}
      accessibilityHint="Text Field"
      accessibilityActions={actions}
      onAccessibilityAction={({ nativeEvent }) =>
        nativeEvent.actionName === action?.name ? action.onPress() : setIsShown(!isShown)
      }
    >
      <AuthInput {...input} onFocus={() => moveReaderTo(element.current)} />
    </AccessibleView>
  );
}
