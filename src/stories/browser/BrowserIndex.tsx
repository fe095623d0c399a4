import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import * as Clipboard from 'expo-clipboard';
import { createContext, useContext, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/design/Button';
import { Input } from '@/design/Input';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useToast } from '@/design/ToastProvider';
import { Touchable } from '@/design/Touchable';
import { createDeepLink } from '@/navigation/deepLinks';
import { RootSNEnum } from '@/navigation/routes';
import { useASelector } from '@/store/useASelector';
import { Stories } from '../registry';

/** Called with the name of each opened story: the testers' menu offers the last one again. */
export const RememberStorybook = createContext<(name: string) => void>(() => {});

export function BrowserIndex() {
  const [filter, setFilter] = useState('');
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      contentContainerStyle={styles.content}
    >
      <SafeAreaView style={styles.list}>
        <CloseButton />
        <Input
          icon="search"
          multiline={false}
          placeholder="What are you looking for?"
          value={filter}
          onChangeText={setFilter}
        />
        {Stories.map(({ name: suite, substories }) => [
          <Text key={suite} size={4} bold role="heading" style={styles.suite}>
            {suite}
          </Text>,
          ...substories
            .filter(({ name }) => name.includes(filter))
            .map(({ name }) => <StoryLink key={`${suite}_${name}`} suite={suite} name={name} />),
        ])}
      </SafeAreaView>
    </ScrollView>
  );
}

function CloseButton() {
  const { canGoBack, goBack, navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const close = () => (canGoBack() ? goBack() : navigate(RootSNEnum.MainStack));
  return <Button buttonText="Close" buttonType="Outline" buttonSize="Small" onPress={close} style={styles.close} />;
}

function StoryLink({ suite, name }: { suite: string; name: string }) {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const remember = useContext(RememberStorybook);
  const baseUrl = useASelector((state) => state.appLifecycle.baseUrl);
  const showToast = useToast();
  const screenName = `${suite}_${name}`;
  const open = () => {
    remember(name);
    navigate(screenName);
  };
  const copy = async () => {
    if (!baseUrl) return;
    await Clipboard.setStringAsync(createDeepLink(baseUrl, { type: 'storybook', screenName }));
    showToast(`Deeplink: ${name}, copied to clipboard`);
  };
  return (
    <Touchable role="link" onPress={open} onLongPress={copy}>
      <Text size={3} underline style={styles.link}>
        {name}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: '100%', backgroundColor: theme.colorStaticWhite },
  list: { margin: 10, gap: theme.sizeSpacer2 },
  close: { alignSelf: 'flex-end' },
  suite: { marginTop: 10 },
  link: { color: theme.colorStaticMidblue },
});
