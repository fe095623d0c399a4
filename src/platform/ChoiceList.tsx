import { Picker } from '@react-native-picker/picker';
import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, type PressableProps } from 'react-native';

export type ChoiceListHandle = { open: () => void };

export type ChoiceListProps = {
  ref?: Ref<ChoiceListHandle>;
  /** What screen readers call the open list. */
  label: string;
  /** What phones say of the closed list. */
  closed: PressableProps;
  choices: { value: string; label: string; color: string }[];
  value: string;
  /** Without it the list doesn't open. */
  onChange?: (value: string) => void;
  /** The "Done" button above the wheel on iPhones. */
  onDone?: () => void;
  /** The closed list. */
  children: ReactNode;
};

/** Opens the platform's own list of choices. */
export function ChoiceList({ ref, label, choices, value, onChange, children, closed }: ChoiceListProps) {
  const list = useRef<Picker<string>>(null);
  const open = () => list.current?.focus();
  useImperativeHandle(ref, () => ({ open }));
  return (
    <Pressable {...closed} disabled={!onChange} onPress={open}>
      {children}
      <Picker
        ref={list}
        accessibilityLabel={label}
        enabled={!!onChange}
        selectedValue={value}
        onValueChange={onChange}
        style={styles.list}
      >
        {choices.map((choice) => (
          <Picker.Item key={choice.value} {...choice} />
        ))}
      </Picker>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  /** Lies invisibly over the closed list. */
  list: { position: 'absolute', width: '100%', height: '100%', opacity: 0 },
});
