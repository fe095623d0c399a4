import { useRef, type ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, View, type TextInputProps } from 'react-native';
import { HOME_REPLY_CHAR_LIMIT } from '@/base/limits';
import { MentionInput } from '@/cards/write/MentionInput';
import type { Tagging } from '@/cards/write/useTag';
import { Avatar } from '@/design/Avatar';
import { makeLook } from '@/design/Text';
import { theme } from '@/design/theme';

type Props = Pick<TextInputProps, 'onFocus' | 'onBlur' | 'readOnly'> & {
  tagging: Tagging;
  /** The writer's picture. */
  avatarUri?: string;
  isMeetTheCommunity?: boolean;
  focused?: boolean;
  /** The button to send. */
  children: ReactNode;
};

/** A comment box that grows with its text, up to a limit. */
export const CommentInput = ({ tagging, avatarUri, isMeetTheCommunity, focused, children, ...rest }: Props) => {
  const invitation = isMeetTheCommunity ? 'Say hi' : 'Share your thoughts...';
  const scrollRef = useRef<ScrollView>(null);
  const isLow = !!tagging.typed?.name; // a lower box, which leaves room for the suggestions
  const showEnd = () => tagging.isAtEnd && scrollRef.current?.scrollToEnd({ animated: false });
  return (
    <View style={[styles.row, isLow && styles.low]} onAccessibilityEscape={Keyboard.dismiss}>
      <View style={[styles.box, focused && styles.ring]}>
        {!!avatarUri && <Avatar size={32} source={avatarUri} style={styles.avatar} />}
        <ScrollView
          ref={scrollRef}
          scrollsToTop={false} // a tap on an iPhone's status bar is for the page
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={showEnd}
          onLayout={showEnd}
          style={styles.text}
        >
          <MentionInput
            {...rest}
            tagging={tagging}
            aria-label={invitation}
            placeholder={invitation}
            placeholderTextColor={theme.colorStaticSlate}
            maxLength={HOME_REPLY_CHAR_LIMIT}
            style={styles.letters}
          />
        </ScrollView>
      </View>
      <View style={styles.controls}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: theme.sizeSpacer3,
    maxHeight: 200,
    padding: theme.sizeSpacer3,
    backgroundColor: theme.colorStaticWhite,
  },
  low: { maxHeight: 100 },
  box: {
    flex: 1,
    flexDirection: 'row',
    minHeight: 40,
    borderWidth: 1,
    borderRadius: theme.sizeSpacer4,
    borderColor: theme.colorStaticSlate,
    overflow: 'hidden',
  },
  ring: { outlineWidth: 2, outlineStyle: 'solid', outlineColor: theme.colorForegroundDarkblue },
  avatar: { margin: 3 },
  text: { flex: 1 },
  letters: {
    ...makeLook(2, false, { lineHeight: 22, letterSpacing: 0 }),
    marginLeft: theme.sizeSpacer3,
    marginRight: theme.sizeSpacer4,
    paddingVertical: 8,
    paddingHorizontal: 0, // or Android adds its own, and the highlights lie beside their words
  },
  controls: { justifyContent: 'flex-end' },
});
