/*
 * Lays out the fields for writing or changing a post or comment, while the state comes from the
 * create or edit hook through the props. Changes go up through `change` as partial drafts and come
 * back as `draft`. The form registers its action with the bar above and tracks which field has the
 * focus: this decides whether the type drawer is shown and whether the text scrolls along. While
 * `sending` is true, the fields are read-only and posting is disabled.
 */
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { LinkPreviewFull } from '@/cards/post/LinkPreviewFull';
import { MentionInput } from '@/cards/write/MentionInput';
import { MentionSuggestions, type MentionScope } from '@/cards/write/MentionSuggestions';
import type { useLinkPreview } from '@/cards/write/useLinkPreview';
import type { Tagging } from '@/cards/write/useTag';
import { useUser } from '@/data/user/currentUser';
import { Avatar } from '@/design/Avatar';
import { Button } from '@/design/Button';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import { makeLook, Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useCreateAPostNavBar } from '@/headers/useCreateAPostNavBar';
import { isScreenReaderEnabled } from '@/platform/accessibility';
import { keepsFocus } from '@/platform/focus';
import { useBlurWithKeyboard } from '@/platform/useBlurWithKeyboard';
import type { Draft } from '@/store/appLifecycle/appLifecycle';
import { PostTypeDrawer } from './PostTypeDrawer';
import { TitleInput } from './TitleInput';
import { useShowLastLine } from './useShowLastLine';

type Props = {
  operation: 'CREATE' | 'UPDATE';
  draft: Draft;
  /**
   * Takes just the fields that differ, so the title, the text and the type can be written
   * independently.
   */
  change: (changes: Partial<Draft>) => void;
  drop: () => void;
  isChanged: boolean;
  tagging: Tagging;
  scope: MentionScope;
  /**
   * The edit hook passes none, so a preview can only appear while creating.
   */
  link?: ReturnType<typeof useLinkPreview>;
  hasTitle: boolean;
  hasType: boolean;
  isComplete: boolean;
  /** The fields are locked meanwhile, since later changes would be lost. */
  sending: boolean;
  onPost: () => void;
};

/** The form to write or change a post. Its buttons are in the bar above. */
export function PostForm(form: Props) {
  const { draft, change, tagging, link, sending, onPost } = form;
  // Shared by the bar and the button in the drawer, so both are enabled and disabled together.
  const onPostIsEnabled = form.isComplete && !sending;
  // The bar is told that nothing has changed while sending, even though the draft still exists at
  // that time.
  useCreateAPostNavBar({
    operation: form.operation,
    onPress: onPost,
    onPostIsEnabled,
    isBusy: sending,
    isChanged: form.isChanged && !sending,
    onDiscard: form.drop,
  });
  // The three states matter: until the answer is known the drawer stays open without animation, as
  // with a reader, but the extra Post button appears only when a reader is really on.
  const hasReader = useScreenReader();
  const [isInTitle, setIsInTitle] = useState(false);
  const [isInBody, setIsInBody] = useState(false);
  // Scrolling along is limited to writing at the end of the text; otherwise correcting an earlier
  // line would make the view jump down. For a field at 120 with a text of 500 in a room of 400,
  // the target is 120 + 500 + 30 - 400 = 250.
  const { scrollRef, onRoomLayout, onFieldLayout, onTextLayout } = useShowLastLine(isInBody && tagging.isAtEnd);
  // While either field has the focus and no reader is on, the drawer is hidden by style and not
  // unmounted, so its order of types and its position survive the writing.
  const isWriting = isInTitle || isInBody;
  useBlurWithKeyboard();
  // The fallback to an empty object covers a user who isn't loaded yet; an empty view then takes
  // the avatar's place and keeps "*required" on the right.
  const { picture } = useUser().user ?? {};
  return (
    <MKeyboardAvoidingView onAccessibilityEscape={Keyboard.dismiss} style={styles.screen}>
      <View style={styles.top}>
        {picture ? <Avatar size="small" source={picture} /> : <View />}
        <Text size={2}>*required</Text>
      </View>
      <ScrollView
        ref={scrollRef}
        onLayout={onRoomLayout}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        style={styles.region}
        contentContainerStyle={[styles.content, form.hasType && styles.aboveDrawer]}
      >
        {form.hasTitle && (
          <>
            <TitleInput
              title={draft.title ?? ''}
              change={change}
              isFocused={isInTitle}
              setIsFocused={setIsInTitle}
              readOnly={sending}
            />
            <Text size={3} bold>
              Tell us more*
            </Text>
          </>
        )}
        <View onLayout={onFieldLayout} style={styles.box}>
          <MentionInput
            tagging={tagging}
            aria-label={form.hasTitle ? 'Tell us more' : 'Your text'}
            onTextLayout={onTextLayout}
            onFocus={() => setIsInBody(true)}
            onBlur={() => setIsInBody(false)}
            readOnly={sending}
            style={letters}
          />
        </View>
        {link?.preview && (
          // Without the focus in the text the drawer comes up, over what is being pressed.
          <View {...keepsFocus}>
            <LinkPreviewFull {...link.preview} onRemove={link.remove} />
          </View>
        )}
      </ScrollView>
      <View {...keepsFocus} style={styles.suggestions}>
        <MentionSuggestions tagging={tagging} scope={form.scope} />
      </View>
      {form.hasType && (
        // On phones the keyboard covers the drawer. Where it makes the window smaller instead, the drawer would cover
        // the text.
        <View style={isWriting && !hasReader && styles.away}>
          <PostTypeDrawer selected={draft.postType} change={change} noAnimation={hasReader !== false}>
            {hasReader && (
              <Button buttonText="Post" buttonSize="Small" buttonDisabled={!onPostIsEnabled} onPress={onPost} />
            )}
          </PostTypeDrawer>
        </View>
      )}
    </MKeyboardAvoidingView>
  );
}

/** Undefined until the phone has answered. */
function useScreenReader() {
  const [isOn, setIsOn] = useState<boolean>();
  // `void` makes the effect return undefined; React would take a returned promise for a clean-up
  // function.
  useEffect(() => void isScreenReaderEnabled().then(setIsOn), []);
  return isOn;
}

/**
 * The minimum height belongs to the input itself, so the whole empty box can be tapped to start
 * writing.
 */
const letters = makeLook(3, false, { fontSize: 18, lineHeight: 26, letterSpacing: 0, padding: 12, minHeight: 247 });

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colorStaticWhite },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: theme.sizeSpacer3,
    paddingHorizontal: theme.sizeSpacer4,
  },
  region: { flex: 1, minHeight: 100 },
  content: { padding: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer7 },
  aboveDrawer: { paddingBottom: 250 }, // the open drawer lies over the end of the form
  box: { marginTop: 12, marginBottom: 20, borderWidth: 1, borderRadius: 5, borderColor: theme.colorStaticGrey3 },
  suggestions: { flexShrink: 1, marginHorizontal: 20, paddingBottom: theme.sizeSpacer2 },
  away: { display: 'none' },
});
