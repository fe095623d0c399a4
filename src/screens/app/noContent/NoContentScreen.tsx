import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/design/Button';
import { HPill } from '@/design/HPill';
import { Safe } from '@/design/layout';
import { SpokenText } from '@/design/Spoken';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useNoContent } from './NoContentHooks';

/**
 * Lies over a screen that couldn't load, below a bar that leads back. `errored`: a component has thrown, so there is no
 * way back.
 */
export function NoContentScreen({ errored: isErrored }: { errored?: boolean }) {
  const { title, errored, onRefetch } = useNoContent({ errored: isErrored });
  const Title = errored ? SpokenText : Text; // as a screen of its own, it is read when it opens
  return (
    <Safe edges={errored ? ['top', 'bottom'] : ['bottom']} style={styles.page}>
      <ScrollView>
        <HPill
          backgroundPattern="waves"
          patternColor="colorStaticMidblue"
          pillBackgroundColor="noContentHalfBottomColor"
          halfBackgroundColor="noContentHalfTopColor"
          style={styles.pill}
        >
          <Image source={require('@assets/images/error_woman.png')} alt="" style={styles.picture} />
        </HPill>
        <View style={styles.content}>
          <Title size={6} role="heading" style={styles.title}>
            {title}
          </Title>
          {!errored && <Button buttonText="Reload" buttonType="Shadow" onPress={onRefetch} style={styles.button} />}
        </View>
      </ScrollView>
    </Safe>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: theme.colorBackgroundPageCreamLite },
  pill: { marginTop: theme.sizeSpacer5, marginBottom: theme.sizeSpacer6 },
  picture: { width: 258, height: 200, alignSelf: 'flex-end', marginRight: '10%' },
  content: { paddingHorizontal: theme.sizeSpacer5 },
  title: { lineHeight: 38 },
  button: { alignSelf: 'flex-start', marginTop: theme.sizeSpacer5 },
});
