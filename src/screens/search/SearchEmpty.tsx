import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { SpokenText } from '@/design/Spoken';
import { Text } from '@/design/Text';
import { TextLink } from '@/design/TextLink';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';

/** Nothing fits the search: what to do next. */
export function SearchEmpty({ buttonText }: { buttonText?: 'start a conversation' | 'explore all Groups' }) {
  const { navigate } = useMergeNavigation();
  const open = () => {
    if (buttonText === 'explore all Groups') navigate('AllGroupsScreen', { type: 'all' });
    else navigate('PickAGroupModal');
  };
  return (
    <View style={styles.column}>
      <Icon icon_style="search_not_found" width="100%" height="auto" style={styles.picture} />
      <SpokenText size={4} bold alignment="center">
        No results found
      </SpokenText>
      <Text size={2} alignment="center">
        Try a different search{' '}
        {buttonText && (
          <>
            or{' '}
            <TextLink size={2} onPress={open}>
              {buttonText}
            </TextLink>
          </>
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: theme.sizeSpacer3, paddingBottom: theme.sizeSpacer5 },
  picture: { width: '100%', aspectRatio: 2 },
});
