import type { ReactNode, Ref } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, View, type TextInputProps } from 'react-native';
import { HOME_REPLY_CHAR_LIMIT } from '@/base/limits';
import { Avatar } from '@/design/Avatar';
import { makeLook } from '@/design/Text';
import { theme } from '@/design/theme';
import { TextInput } from '@/platform/TextInput';

type Props = Pick<TextInputProps, 'value' | 'onChangeText' | 'onKeyPress' | 'onFocus' | 'onBlur' | 'readOnly'> & {
  ref?: Ref<TextInput>;
  /** The writer's picture. */
  avatarUri?: string;
  isMeetTheCommunity?: boolean;
  focused?: boolean;
  scrollRef?: Ref<ScrollView>;
  /** Lies under the typed text, letter on letter: the backgrounds of its mentions show through. */
  highlightedText?: ReactNode;
  /** What stands at the right: the button that sends. */
  children: ReactNode;
};

/** Where members answer: a box that grows with the text, up to a point. */
export const CommentInput = ({
  avatarUri,
  isMeetTheCommunity,
  focused,
  scrollRef,
  highlightedText,
  children,
  ...rest
}: Props) => {
  const invitation = isMeetTheCommunity ? 'Say hi' : 'Share your thoughts...';
  return (
    <View style={styles.row} onAccessibilityEscape={Keyboard.dismiss}>
      <View style={[styles.box, focused && styles.ring]}>
        {!!avatarUri && <Avatar size={32} source={avatarUri} style={styles.avatar} />}
        <ScrollView ref={scrollRef} keyboardShouldPersistTaps="handled" style={styles.text}>
          {highlightedText && (
            <Text aria-hidden allowFontScaling={false} style={[styles.letters, styles.highlight]}>
              {highlightedText}
            </Text>
          )}
          <TextInput
            {...rest}
            multiline
            scrollEnabled={false}
            aria-label={invitation}
            placeholder={invitation}
            placeholderTextColor={theme.colorStaticSlate}
            maxLength={HOME_REPLY_CHAR_LIMIT}
            allowFontScaling={false}
            style={[styles.letters, styles.field]}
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
  },
  highlight: { position: 'absolute', top: 0, left: 0, right: 0, color: theme.visibilityTransparent },
  field: { textAlignVertical: 'top', outlineWidth: 0, outlineStyle: 'solid' },
  controls: { justifyContent: 'flex-end' },
});
