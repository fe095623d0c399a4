import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EIcon } from '@/design/assets';
import { AssetPNG } from '@/design/Icon';
import { BodyF3, HeaderF3, HeaderF5, HeaderF7 } from '@/design/textStyles';
import { BHTimePicker } from '../parts/BHTimePicker';

type Props = {
  title: string;
  picture: EIcon;
  prompt: string;
  text: string;
  /** The question when it happened, if the log asks for it. The time is in ms, as `Date.now()` gives it. */
  time?: { question: string; selected?: number; onSelect: (time: number) => void };
};

/** The first page of a log. */
export function LogIntro({ title, picture, prompt, text, time }: Props) {
  const [isShowingTimePicker, setIsShowingTimePicker] = useState(false);
  return (
    <View style={ReactionLogUnistyle.scroll}>
      <HeaderF7 style={ReactionLogUnistyle.title}>{title}</HeaderF7>
      <View style={ReactionLogUnistyle.imageBox}>
        <AssetPNG name={picture} width={262} height={175} />
      </View>
      <HeaderF5 style={ReactionLogUnistyle.headers}>{prompt}</HeaderF5>
      <BodyF3 style={ReactionLogUnistyle.text}>{text}</BodyF3>
      {time && (
        <>
          <HeaderF3 style={ReactionLogUnistyle.headers}>{time.question}</HeaderF3>
          <View style={ReactionLogUnistyle.timeBox}>
            <BHTimePicker
              selectedDate={time.selected === undefined ? undefined : new Date(time.selected)}
              handleSelectDate={(date) => time.onSelect(date.getTime())}
              isShowingTimePicker={isShowingTimePicker}
              setIsShowingTimePicker={setIsShowingTimePicker}
            />
          </View>
        </>
      )}
    </View>
  );
}

const ReactionLogUnistyle = StyleSheet.create({
  scroll: { paddingHorizontal: 32 },
  title: { marginTop: 32 },
  imageBox: { alignItems: 'center', marginVertical: 32 },
  headers: { textAlign: 'left' },
  text: { marginTop: 20, marginBottom: 52 },
  timeBox: { marginTop: 12, marginBottom: 32 },
});
