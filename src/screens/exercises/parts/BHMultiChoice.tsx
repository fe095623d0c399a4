import { StyleSheet, View } from 'react-native';
import { Radio } from '@/design/Radio';
import { Text } from '@/design/Text';
import { BodyF3, HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';

type Props<Value> = {
  /** A small line above the question, such as "Step 1". */
  header?: string;
  questionText?: string;
  answers: { text: string; value: Value }[];
  selectedQuestionValue?: Value;
  onPress: (value: Value) => void;
  /** The `size` of the answers' text. */
  textSize?: number;
  spaceBetweenOptions?: number;
  spaceAfterRadio?: number;
};

/** A question with one answer, which the caller keeps. */
export const BHMultiChoice = <Value extends string>({
  header,
  questionText,
  answers,
  selectedQuestionValue,
  onPress,
  textSize = 3,
  spaceBetweenOptions = 26,
  spaceAfterRadio = 12,
}: Props<Value>) => (
  <View>
    {header ? <BodyF3>{header}</BodyF3> : null}
    {questionText ? <HeaderF5 style={styles.question}>{questionText}</HeaderF5> : null}
    <View role="radiogroup" aria-label={questionText ?? 'Answers'}>
      {answers.map(({ text, value }) => (
        <Touchable
          key={value}
          role="radio"
          aria-checked={value === selectedQuestionValue}
          onPress={() => onPress(value)}
          style={[styles.option, { paddingBottom: spaceBetweenOptions, gap: spaceAfterRadio }]}
        >
          <Radio
            selected={value === selectedQuestionValue}
            outerCircleSize={24}
            innerCircleSize={16}
            borderColor="colorStaticGrey4"
          />
          <Text size={textSize} style={styles.text}>
            {text}
          </Text>
        </Touchable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  question: { marginTop: 4, marginBottom: 23, textAlign: 'left' },
  option: { flexDirection: 'row', alignItems: 'flex-start', marginLeft: 4 },
  text: { flexShrink: 1, top: -5, lineHeight: 32, color: theme.colorForegroundDarkblue },
});
