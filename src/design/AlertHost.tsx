import { Modal, StyleSheet, View } from 'react-native';
import { useAlert } from '@/platform/alert';
import { OptionSheet } from './OptionSheet';
import { Text } from './Text';
import { theme } from './theme';
import { Touchable } from './Touchable';

/** Shows the alerts and option sheets that the system can't. Mounted once, at the root. */
export function AlertHost() {
  const question = useAlert();
  if (!question) return null;
  if (question.onDismiss) return <OptionSheet key={question.id} {...question} />;
  const { title, message, buttons, answer } = question;
  return (
    <Modal
      key={question.id} // or a screen reader wouldn't notice that another one has come
      transparent
      visible
      onRequestClose={() => answer(buttons.find(({ style }) => style === 'cancel'))}
    >
      <View style={styles.screen}>
        <View role="alertdialog" aria-label={title} style={styles.box}>
          <Text size={4} bold>
            {title}
          </Text>
          {!!message && <Text size={2}>{message}</Text>}
          <View style={styles.buttons}>
            {buttons.map((button, index) => (
              <Touchable key={index} role="button" onPress={() => answer(button)} style={styles.button}>
                <Text size={3} bold style={button.style === 'destructive' && styles.destructive}>
                  {button.text}
                </Text>
              </Touchable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    padding: theme.sizeSpacer5,
    backgroundColor: `${theme.colorStaticBlack}80`,
  },
  box: {
    width: '100%',
    maxWidth: theme.scale355,
    alignSelf: 'center',
    gap: theme.sizeSpacer2,
    padding: theme.sizeSpacer4,
    borderRadius: theme.borderRadius2,
    backgroundColor: theme.colorStaticWhite,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: theme.sizeSpacer5 },
  button: { minHeight: theme.utilTarget, justifyContent: 'center' },
  destructive: { color: theme.colorFeaturesError },
});
