import { Picker, Text } from '@expo/ui/swift-ui';
import { foregroundStyle, labelsHidden, pickerStyle, tag } from '@expo/ui/swift-ui/modifiers';
import { useImperativeHandle, useState } from 'react';
import { Keyboard, Pressable } from 'react-native';
import type { ChoiceListProps } from './ChoiceList';
import { useOverlay } from './overlay';
import { Wheel, WheelSheet } from './Wheel';

export function ChoiceList({ ref, onDone, children, closed, ...list }: ChoiceListProps) {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    Keyboard.dismiss();
    setIsOpen(true);
  };
  useImperativeHandle(ref, () => ({ open }));
  const close = () => setIsOpen(false);
  useOverlay(isOpen, close);
  const finish = () => {
    close();
    if (onDone) setTimeout(onDone); // while the sheet is open, no field below it can take the keyboard
  };
  return (
    <>
      <Pressable {...closed} disabled={!list.onChange} onPress={open}>
        {children}
      </Pressable>
      <WheelSheet isOpen={isOpen} confirm="Done" onConfirm={finish} onDismiss={close}>
        <Choices {...list} />
      </WheelSheet>
    </>
  );
}

const Choices = ({
  label,
  choices,
  value,
  onChange,
}: Pick<ChoiceListProps, 'label' | 'choices' | 'value' | 'onChange'>) => (
  <Wheel>
    <Picker
      label={label}
      selection={value}
      onSelectionChange={onChange}
      modifiers={[pickerStyle('wheel'), labelsHidden()]}
    >
      {choices.map((choice) => (
        <Text key={choice.value} modifiers={[tag(choice.value), foregroundStyle(choice.color)]}>
          {choice.label}
        </Text>
      ))}
    </Picker>
  </Wheel>
);
