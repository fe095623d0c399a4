import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/design/Button';
import { CenteredModal } from '@/design/CenteredModal';
import { Icon } from '@/design/Icon';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import { ModalCard } from '@/design/ModalCard';
import { makeLook, Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { ToggleToken } from '@/design/ToggleToken';
import { Touchable } from '@/design/Touchable';
import { TextInput } from '@/platform/TextInput';
import { pills, useReport } from './ReportHooks';

const SITUATION = 'Can you describe the situation?';

/** Reports a post, comment or group to the moderators. */
export function ReportScreen() {
  const { promptMessage, reason, setReason, description, setDescription, busy, onSubmit, goBack } = useReport();
  const scrollViewRef = useRef<ScrollView>(null);
  const scrollToEnd = () => scrollViewRef.current?.scrollToEnd();
  return (
    <MKeyboardAvoidingView style={styles.screen}>
      <CenteredModal style={styles.aboveKeyboard}>
        <ModalCard isPadded color="colorBackgroundLowCreamLite" aria-label={promptMessage}>
          <Touchable role="button" aria-label="Close report" hitSlop={12} onPress={goBack} style={styles.close}>
            <Icon icon_style="close" tint={theme.colorForegroundDarkblue} width={20} height={20} />
          </Touchable>
          <ScrollView ref={scrollViewRef} keyboardShouldPersistTaps="handled" style={styles.scroll}>
            <Text role="heading" size={7} bold style={styles.title}>
              {promptMessage}
            </Text>
            <View style={styles.pills}>
              {pills.map(({ id, text }) => (
                <ToggleToken
                  key={id}
                  title={text}
                  selected={id === reason}
                  icon={id === reason ? 'check_no_outline' : 'add_no_outline'}
                  onPress={() => setReason(id)}
                />
              ))}
            </View>
            <Text size={2} bold style={styles.situation}>
              {SITUATION}
            </Text>
            <TextInput
              aria-label={SITUATION}
              placeholder="Add a description..."
              placeholderTextColor={theme.colorStaticGrey3}
              value={description}
              onChangeText={setDescription}
              onFocus={scrollToEnd}
              readOnly={busy}
              multiline
              scrollEnabled={false}
              allowFontScaling={false}
              style={styles.field}
            />
          </ScrollView>
          <View style={styles.buttons}>
            <Button
              buttonText="Submit"
              buttonType="Shadow"
              buttonSize="Small"
              buttonBackgroundColor="colorBackgroundLowCreamLite"
              buttonDisabled={busy}
              onPress={onSubmit}
            />
            <Touchable role="button" hitSlop={12} onPress={goBack}>
              <Text size={3}>Cancel</Text>
            </Touchable>
          </View>
        </ModalCard>
      </CenteredModal>
    </MKeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  aboveKeyboard: { position: 'relative', flex: 1 }, // on iPhones the keyboard only pushes what isn't absolute
  close: { alignSelf: 'flex-end' },
  scroll: { flexShrink: 1 },
  title: { lineHeight: 36, marginBottom: 20 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  situation: { marginVertical: 10, lineHeight: 18 },
  field: {
    ...makeLook(2, false, { lineHeight: 18 }),
    minHeight: 120,
    padding: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.colorStaticGrey4,
    backgroundColor: theme.colorStaticWhite,
    textAlignVertical: 'top',
  },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: theme.sizeSpacer4,
  },
});
