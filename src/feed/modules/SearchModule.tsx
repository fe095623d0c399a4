import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HPill } from '@/design/HPill';
import { Input } from '@/design/Input';
import { HeaderF6 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';

const PLACEHOLDER = 'Search groups and topics';

export function SearchModule({ title, onSearch }: { title: string; onSearch: (text: string) => void }) {
  const [text, setText] = useState('');
  const onSearchModuleFocus = useLifecycleAction('onSearchModuleFocus');
  return (
    <HPill
      pillBackgroundColor="componentHalfPillBackgroundColorSearchModule"
      backgroundPattern="waves"
      patternColor="colorStaticOchre" // a light colour, since text is drawn over it
      orientation="right"
    >
      <View style={styles.content}>
        <HeaderF6 style={styles.title}>{title}</HeaderF6>
        <Input
          aria-label={PLACEHOLDER}
          placeholder={PLACEHOLDER}
          icon="search"
          multiline={false}
          returnKeyType="search"
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => onSearch(text)}
          onPressIn={({ nativeEvent }) => onSearchModuleFocus(nativeEvent.pageY)}
        />
      </View>
    </HPill>
  );
}

const styles = StyleSheet.create({
  content: { marginLeft: theme.componentModuleSearchContainerMarginLeft, marginRight: theme.sizeSpacer5 },
  title: {
    textAlign: theme.componentModuleSearchTextTextAlign,
    marginBottom: theme.componentModuleSearchTextMarginBottom,
    paddingRight: theme.componentModuleSearchTextPaddingRight,
  },
});
